export const iconTitle = '五个人抢着上台';
export const level = '每人两件行头，先上排后下排';
export const hint = '听他开口要什么，就先给什么。';
export const result = '台下没观众，都上台了。';
