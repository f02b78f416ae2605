export const iconTitle = '上厕所要闯关';
export const level = '用十个办法，帮排队的人进去';
export const hint = '把钟拨到五点，她就下班。';
export const result = '下班了，她也得排队。';
