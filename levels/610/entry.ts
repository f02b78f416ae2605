export const iconTitle = '狐狸定的规矩';
export const level = '先看规则，再送雪狐回家';
export const hint = '队长的帽子太紧，帮他摘了。';
export const result = '队长也是狐狸，没带证。';
