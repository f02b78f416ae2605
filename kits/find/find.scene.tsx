/** The small level with which a new search begins. */
export { scene } from 'kits/sample/find/scene';
