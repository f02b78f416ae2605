/**
 * Holds the level's texts; the answer counts steps, not the numbers of the things.
 */
export const iconTitle = '泡完澡都变样了';
export const level = '把十五件东西还给三位客人';
export const hint = '往上一拉，就从篮子里出来了。';
export const answer = `1. 床单给中间的毛巾
2. 恐龙帽给豆豆
3. 领带给僵僵
4. 夜灯给阿飘
5. 尾巴给豆豆
6. 西装给僵僵
7. 拖鞋给阿飘
8. 爪子给豆豆
9. 公文包给僵僵
10. 镜子给阿飘
11. 假牙给豆豆
12. 工牌给僵僵
13. 小熊给阿飘
14. 作业给豆豆
15. 左手给僵僵`;
export const result = '捉鬼大师杀回来，只为这只鸭。';
