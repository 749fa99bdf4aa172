/*
 * The `Internet` icon, 24 pixels square unless the props differ.
 */
import { type IconDrawing, Icons } from './Icons';

export const WifiIcon: IconDrawing = props => <Icons.Internet width={24} height={24} {...props} />;
