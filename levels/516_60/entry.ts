export const iconTitle = '奶奶别凑合了';
export const level = '左右滑，让奶奶过得舒服';
export const hint = '她说“还能用”的，都该换了。';
export const result = '旧拖鞋留着，给客人穿。';
