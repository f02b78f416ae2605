/** Places from a few words. */
export { corridor, corridorSpot, sideDoor } from './corridor';
export type { Land } from './lands';
export { nature } from './nature';
export { drawPlace, type FreeItem, type Item, type Place, type Thing } from './place';
export { depthOf, gate, litter, motif, type RoadPlan, road, roadSpot, stripes, stripesAt, verge } from './road';
export type { Side } from './roadsides';
export { room } from './room';
export { street } from './street';
