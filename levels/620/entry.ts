export const iconTitle = '客人已经到楼下';
export const level = '收拾好九处，最后再开门';
export const hint = '柜子里也乱，点开看看。';
export const result = '客人说：走错楼了。';
