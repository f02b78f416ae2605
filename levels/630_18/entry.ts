export const iconTitle = '公主溜出去吃面';
export const level = '左右滑，把公主扮成路人';
export const hint = '亮闪闪的，一样也别留。';
export const result = '面馆老板是国王。';
