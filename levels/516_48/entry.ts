/**
 * Texts for the player; the sides named in answer have to agree with roledata.
 */
export const iconTitle = '爸爸多了一个';
export const level = '试试他俩，点出假爸爸';
export const hint = '真爸爸的毛病，狐狸学不会。';
export const answer = `1. 手电照爸爸，点右边
2. 焦鸡腿给爸爸，点右边
3. 考卷给爸爸，点右边
4. 收音机给爸爸，点右边
5. 地图给爸爸，点左边
6. 点手机，再点左边
7. 点裤腿，再点右边
8. 点帽子，再点左边
9. 点背后的手，再点右边`;
export const result = '一次洗九个碗，爸爸慌了。';
