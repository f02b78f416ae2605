export const iconTitle = '谁在假装上班';
export const level = '试试他俩，点出装忙的那个';
export const hint = '开空调，风一吹就见真假。';
export const result = '老板也在装忙，放过他。';
