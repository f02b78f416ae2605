/**
 * Exports plain strings only, without importing any drawing or markup.
 */
export const iconTitle = '皇上要来抽查';
export const level = '开门前，帮她们装得很用功';
export const hint = '道具有先后，最急的先来。';
export const result = '皇上自己也没背过。';
