/*
 * Examples of the bar at its first step and midway.
 */
import { StepperBar } from './StepperBar';

export const Begun = () => <StepperBar labels={['Scan keycard', 'Log in']} activeStep={0} />;
export const Halfway = () => <StepperBar labels={['Account', 'Address', 'Questions']} activeStep={1} />;
