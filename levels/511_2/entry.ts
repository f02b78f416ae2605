export const iconTitle = '爷爷不肯花船费';
export const level = '用八种办法，送爷爷过河';
export const hint = '河边那根芦苇，先点一下。';
export const result = '过去了，桥就在旁边。';
