export const iconTitle = '爸爸快招了';
export const level = '挠到爸爸说出蛋糕去哪了';
export const hint = '手别停，一停他就缓过来。';
export const result = '招了：妈妈也吃了一口。';
