/*
 * Stacks a heading, an optional step bar and the form itself, which gets a centred column of at
 * most 600px. The heading receives its messages as `Text` elements, while the step labels are
 * formatted to plain strings first.
 */
import type { ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { CenteredMaxWidthBox } from '~/widgets/page/CenteredMaxWidthBox';
import { MarginBox } from '~/widgets/page/MarginBox';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { StepperBar } from '~/widgets/stepper/StepperBar';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';

/**
 * Leave `steps` out for a form with a single step: an empty array still counts as present and
 * renders the bar.
 */
interface FormPageProps {
  title: Message;
  subtitle?: Message;
  /** The step labels of a form with several steps. */
  steps?: readonly Message[];
  /**
   * Defaults to 0 and has no effect without `steps`.
   */
  activeStep?: number;
  children: ReactNode;
}

/** The page layout around an account form: title, subtitle and step indicator. */
export const FormPage = ({ title, subtitle, steps, activeStep = 0, children }: FormPageProps) => (
  <PageBody>
    <PagePadding>
      <PageHeading title={<Text message={title} />} subtitle={subtitle && <Text message={subtitle} />} />
      {steps && (
        <MarginBox margin="0 0 1rem">
          <StepperBar labels={steps.map(step => formatMessage(step))} activeStep={activeStep} />
        </MarginBox>
      )}
      <CenteredMaxWidthBox maxWidth="600px">{children}</CenteredMaxWidthBox>
    </PagePadding>
  </PageBody>
);
