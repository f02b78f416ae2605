export const iconTitle = '师父一碗水端平';
export const level = '八根竹子，平分给两个徒弟';
export const hint = '多给一根，那边就要吵。';
export const result = '端平了，师父没竹子了。';
