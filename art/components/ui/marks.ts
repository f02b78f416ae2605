/** Marks that lie over things: `<Tick name="dd" size={120} scale={0} />`. */
import * as draw from 'art/ui/marks';
import { live } from './live';

export const Tick = live({ size: 80 }, ({ size }) => draw.tick(size));
export const Cross = live({ size: 80 }, ({ size }) => draw.cross(size));
/** Won, or still to win. */
export const Star = live({ size: 80, won: true }, ({ size, won }) => draw.star(size, won));
