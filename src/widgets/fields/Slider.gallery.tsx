/*
 * Shows the slider with its value label, and disabled.
 */
import { Slider } from './Slider';

export const WithLabel = () => <Slider aria-label="Volume" defaultValue={40} valueLabelDisplay="auto" />;

export const Disabled = () => <Slider aria-label="Volume" defaultValue={40} disabled />;
