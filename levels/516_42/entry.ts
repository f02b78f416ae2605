export const iconTitle = '墙里有东西';
export const level = '堵住墙洞，别让它伸手进来';
export const hint = '旺财的外套下、地板下，都有料。';
export const result = '它只是来还碗的。';
