/*
 * Keeps what is spoken in the level, with its speaker, under short keys.
 */
import { script } from 'kits/story/lines';

/**
 * The controller takes lines by key, such as lines.basin, so a renamed key has to change there
 * too.
 */
export const lines = script('lv516_60_', {
  dear: { by: 'granny', text: '租雪板要八十？我有脸盆！' },
  vest: { by: 'granny', text: '后背像贴了个小太阳！' },
  coat: { by: 'granny', text: '这衣服，像被鹅抱着！' },
  hat: { by: 'granny', text: '饭碗先收着，中午还用。' },
  soup: { by: 'granny', text: '哎哟，牙都精神了！' },
  chair: { by: 'granny', text: '滑雪能坐着？不早说！' },
  blanket: { by: 'granny', text: '盖好腿，雪山当电视看。' },
  boots: { by: 'granny', text: '脚趾头们，过年啦！' },
  him: { by: 'granny', text: '老头子，你打车来的？' },
  sheet: { by: 'grandpa', text: '打车要钱，床单不要！' },
  basin: { by: 'granny', text: '没事！这个盆……还能用。' },
  flies: { by: 'granny', text: '还能用呢！哎，别飞呀！' },
});
