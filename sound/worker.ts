/*
 * Renders each ordered sound in a worker and hands its sample buffer over without a copy.
 */
import { render, type Sound } from './sounds';

export interface Order {
  sound: Sound;
  rate: number;
}

self.onmessage = ({ data: { sound, rate } }: MessageEvent<Order>) => {
  const samples = render(sound, rate);
  self.postMessage(samples, { transfer: [samples.buffer] });
};
