export { ClipPlayer, playClip } from './ClipPlayer';
export { type Clip, clip } from './clip';
export { isGesture, USUAL_CLIPS, type UsualClip } from './usual';
