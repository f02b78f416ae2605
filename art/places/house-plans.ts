/** The houses of a street, each a line. */
import type { Tone } from '../palette';
import type { PropName } from '../props';
import { lettering } from '../text';

/**
 * Holds the street as data: `HOUSES` gives each house its size, colours, ground floor, roof and,
 * for some, a sign and an icon, and draws no house itself. The signs are worked out by
 * `lettering`, once, when the module loads. The two unions here limit which ground floors and
 * roofs an entry may name.
 */
export type Ground = 'shop' | 'door' | 'gate' | 'columns';
export type Roof = 'flat' | 'gable' | 'tiles' | 'sign';

export interface HousePlan {
  readonly w: number;
  readonly floors: number;
  readonly tone: Tone;
  readonly trim: Tone;
  readonly ground: Ground;
  readonly roof: Roof;
  readonly sign?: string;
  /** A prop in the shop window or over the door. */
  readonly icon?: PropName;
}

/**
 * `satisfies` refuses a wrong tone, roof or prop, while `as const` keeps each entry's exact type.
 * An entry without a sign therefore has no `sign` in its type: code that reads it for any house
 * must treat the entry as a `HousePlan` first.
 */
export const HOUSES = {
  flats: { w: 330, floors: 3, tone: 'cream', trim: 'coral', ground: 'door', roof: 'flat' },
  oldFlats: { w: 300, floors: 3, tone: 'coral', trim: 'white', ground: 'door', roof: 'gable' },
  dumplings: { w: 340, floors: 1, tone: 'sand', trim: 'red', ground: 'shop', roof: 'tiles', sign: lettering('包子铺'), icon: 'dumpling' },
  bakery: { w: 320, floors: 2, tone: 'pink', trim: 'coral', ground: 'shop', roof: 'flat', sign: lettering('甜甜面包'), icon: 'croissant' },
  flowers: { w: 280, floors: 1, tone: 'mint', trim: 'green', ground: 'shop', roof: 'gable', sign: lettering('花店'), icon: 'tulip' },
  toys: { w: 320, floors: 2, tone: 'sky', trim: 'blue', ground: 'shop', roof: 'sign', sign: lettering('玩具屋'), icon: 'teddy-bear' },
  bank: { w: 360, floors: 1, tone: 'white', trim: 'teal', ground: 'columns', roof: 'gable', sign: lettering('银行'), icon: 'coin' },
  school: { w: 440, floors: 2, tone: 'orange', trim: 'red', ground: 'door', roof: 'sign', sign: lettering('小学'), icon: 'bell' },
  hospital: { w: 420, floors: 2, tone: 'white', trim: 'red', ground: 'door', roof: 'sign', sign: lettering('医院'), icon: 'red-heart' },
  police: { w: 340, floors: 2, tone: 'sky', trim: 'blue', ground: 'door', roof: 'sign', sign: lettering('派出所'), icon: 'police-car-light' },
  teahouse: { w: 380, floors: 2, tone: 'cream', trim: 'red', ground: 'gate', roof: 'tiles', sign: lettering('茶楼'), icon: 'teapot' },
  theatre: { w: 420, floors: 2, tone: 'violet', trim: 'yellow', ground: 'columns', roof: 'sign', sign: lettering('大剧院'), icon: 'performing-arts' },
} as const satisfies Record<string, HousePlan>;

/**
 * Follows the keys of `HOUSES`, so a new entry is a valid name at once.
 */
export type House = keyof typeof HOUSES;
