/*
 * Holds what granny says: her plea, her thanks for each place, and her refusal.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv900_1_', {
  please: { by: 'granny', text: '三块钱，帮我装修！' },
  sofa: { by: 'granny', text: '软乎！' },
  lamp: { by: 'granny', text: '亮堂！' },
  flowers: { by: 'granny', text: '真香！' },
  no: { by: 'granny', text: '我不要零花钱！' },
});
