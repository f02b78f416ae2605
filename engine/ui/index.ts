export { Align } from './Align';
export { Button } from './Button';
export { Layout } from './Layout';
export { NodePool } from './NodePool';
export { PageView } from './PageView';
export { ProgressBar } from './ProgressBar';
export { ScrollView } from './ScrollView';
export { Shield } from './Shield';
