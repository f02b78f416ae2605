export const iconTitle = '妈妈也当过小孩';
export const level = '把过去和未来，送给对的东西';
export const hint = '舍不得的给过去，盼着的给未来。';
export const result = '妈妈找回了一颗糖。';
