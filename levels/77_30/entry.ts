export const iconTitle = '健身房没人健身';
export const level = '找出健身房里偷懒的人';
export const hint = '沙袋晃一晃，后面有呼噜声。';
export const hint1 = '有样东西，要点三下才肯动。';
export const result = '教练在教人打盹。';
