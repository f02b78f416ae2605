/**
 * Texts of the level: title, task, hint and closing line.
 */
export const iconTitle = '谁笑谁请客';
export const level = '使劲挠老板，挠到他笑喷';
export const hint = '手别停，一停他就憋回去了。';
export const result = '他真请了：一人一碗，自带碗。';
