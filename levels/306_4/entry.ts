export const iconTitle = '厕所里有人吗';
export const level = '转着找线索，打开那扇门';
export const hint = '电话响了就接，四面墙都看看。';
export const result = '阿飘：不好意思，我也急。';
