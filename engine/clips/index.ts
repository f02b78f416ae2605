export { ClipPlayer, playClip } from './ClipPlayer';
export { type Clip, clip } from './clip';
export { USUAL_CLIPS, type UsualClip } from './usual';
