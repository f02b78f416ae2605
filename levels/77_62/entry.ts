/**
 * Plain string constants of this level; nothing here is computed.
 */
export const iconTitle = '戏台上没有人';
export const level = '让演员归位，再找十五处线索';
export const hint = '怎么选都不对？台上有东西在亮。';
export const result = '有人鼓掌，座位全空。';
