export const iconTitle = '米缸会打嗝';
export const level = '接住粮食，攒够750斤';
export const hint = '手别松，站到数字大的牌子下。';
export const result = '爷爷数米，数到天亮。';
