export const iconTitle = '谁踩了我的菜';
export const level = '亮出线索，从十二人里找到他';
export const hint = '有样东西一拿出来，人全跑了。';
export const result = '脚印对上了，他来浇水。';
