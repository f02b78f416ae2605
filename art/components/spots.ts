import { corridorSpot, roadSpot } from 'art/places';
import type { Spotted } from 'art/places/place';
import { onStage } from './Place';

const spotted = ({ x, y, scale }: Spotted) => ({ ...onStage({ x, y }), scale });
/** Where a thing stands in a corridor: `across` from -1 to 1, `far` from 1 to 3.7. */
export const inCorridor = (across: number, far: number) => spotted(corridorSpot(across, far));
/** Where a thing stands on a road: lane -1, 0 or 1, 2 is the verge; `far` is 1 beside the runners. */
export const onRoad = (lane: number, far: number) => spotted(roadSpot(lane, far));
