export const iconTitle = '村口发了财';
export const level = '从指尖拖出钱，升级十个地方';
export const hint = '石头和水坑，也想变一变。';
export const result = '村口的狗开始收门票。';
