export const iconTitle = '娘娘们要改行';
export const level = '帮三位娘娘找到拿手活';
export const hint = '除了送东西，还要擦一擦、敲一敲。';
export const result = '皇上也来应聘，没录取。';
