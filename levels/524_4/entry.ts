export const iconTitle = '奶奶说还能塞';
export const level = '把奶奶给的全塞进包里';
export const hint = '衣服被子点两下能叠，菜能拼盘。';
export const result = '拉链说：我尽力了。';
