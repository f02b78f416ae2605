export const iconTitle = '两间屋一个秘密';
export const level = '找齐线索，揭开两间屋的秘密';
export const hint = '这间没找完，门是不会开的。';
export const result = '秘密是：生日快乐！';
