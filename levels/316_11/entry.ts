export const iconTitle = '破沙发说它不破';
export const level = '拖钞票，把十样旧货翻新';
export const hint = '人也想翻新，别只看家具。';
export const result = '爷爷又把旧的搬回来。';
