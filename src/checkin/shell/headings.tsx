/*
 * Renders the headings of the check-in steps. `stepText` words the position among all steps for
 * both step headings: `CheckinStepHeading` hands it to `CheckinHeading` as the title, while
 * `CheckinStepsLabel` sets it above a title that is still a message.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { Text } from '~/widgets/Text';
import { Body2Bold, H2, Label } from '~/widgets/typography/Typography';
import { CHECKIN_STEPS } from '../guests/steps';

/**
 * The total is the length of `CHECKIN_STEPS`, so a step added there changes the text of every step
 * heading.
 */
export const stepText = (current: number) =>
  formatMessage(messages.olciStepsHeader, { current, length: CHECKIN_STEPS.length });

/**
 * The look and the element differ: the title in body type is the `h1`, and the subtitle in `H2`
 * type is a paragraph.
 */
export const CheckinHeading = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <div>
    <Body2Bold component="h1" align="center" margin="0">
      {title}
    </Body2Bold>
    <H2 component="p" align="center" margin="0.25rem 0 0">
      {subtitle}
    </H2>
  </div>
);

export const CheckinStepHeading = ({ current, title }: { current: number; title: string }) => (
  <CheckinHeading title={stepText(current)} subtitle={title} />
);

/** The heading of a step on a plain page. */
export const CheckinStepsLabel = ({ current, title }: { current: number; title: Message }) => (
  <>
    <Label component="h1" bold display="block" align="center" textTransform="none">
      {stepText(current)}
    </Label>
    <H2 align="center" margin="0.25rem 0 1rem">
      <Text message={title} />
    </H2>
  </>
);
