export const iconTitle = '门后面还有门';
export const level = '一门一把工具，连开十道门';
export const hint = '没工具的那道，把腿拉长试试。';
export const result = '打开一看：厕所。';
