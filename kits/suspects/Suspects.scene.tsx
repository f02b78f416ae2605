/** The small level with which a new interrogation begins. */
export { scene } from 'kits/sample/suspects/scene';
