export const iconTitle = '老师老板换了魂';
export const level = '滑一下换位，各拿各的家当';
export const hint = '粉笔归老师，支票归老板，别看脸。';
export const result = '换回来了，工资没换。';
