/** The small level with which a new one of its kind begins. */
export { scene } from 'kits/sample/swipe/scene';
