export const iconTitle = '古画混进了手机';
export const level = '找出画里十样现代东西';
export const hint = '点一下能走近看，古人不插电。';
export const result = '画家说：手机是我的。';
