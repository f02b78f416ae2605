export const iconTitle = '哼哼不想当猪';
export const level = '按顺序给东西，帮哼哼变身';
export const hint = '它说“还早”的，等会儿再给。';
export const result = '变五次，还是猪最舒服。';
