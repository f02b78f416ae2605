export const iconTitle = '澡堂衣服拿混了';
export const level = '把十五件东西还给三个人';
export const hint = '往上拖才拿得出来，先还袜子。';
export const result = '还剩条秋裤，没人敢认。';
