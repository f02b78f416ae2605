/** People, things and places for scenes. The interface stands in `art/components/ui`. */
export { Clothes } from './Clothes';
export { Figure } from './Figure';
export { Place } from './Place';
export { Prop } from './Prop';
export { Corridor, Nature, Road, Room, Street } from './places';
export type { Reveal } from './reveal';
export { SideDoor } from './SideDoor';
export { Skeleton } from './Skeleton';
export { inCorridor, onRoad } from './spots';
export { Thing } from './Thing';
export { OnTrack, Track } from './Track';
export { Within } from './Within';
export { Worn } from './Worn';
