/*
 * Supplies the frame of a reset step and a pair of buttons for the form inside it. `ResetStep`
 * puts a heading above its children and limits their width, and the buttons belong within the form
 * that is passed as those children.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { CenteredMaxWidthBox } from '~/widgets/page/CenteredMaxWidthBox';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { FormButtons } from '../FormButtons';

interface ResetStepProps {
  title: Message;
  /**
   * When it is absent, the heading gets undefined and no empty text element is built.
   */
  subtitle?: Message;
  children: ReactNode;
}

/** The page around each step to a new password. */
export const ResetStep = ({ title, subtitle, children }: ResetStepProps) => (
  <PageBody>
    <PagePadding>
      <PageHeading title={<Text message={title} />} subtitle={subtitle && <Text message={subtitle} />} />
      <CenteredMaxWidthBox maxWidth="600px">{children}</CenteredMaxWidthBox>
    </PagePadding>
  </PageBody>
);

/** Sends the form around them, or leads back to the sign-in. */
export const ResetButtons = ({ submitLabel = messages.next }: { submitLabel?: Message }) => {
  // The main button passes neither a type nor a handler and leaves the sending to the form, while
  // Cancel is given the type `button` so that it only navigates.
  const dispatch = useDispatch();
  return (
    <FormButtons>
      <Button kind={BUTTON_KINDS.PRIMARY_CTA} buttonWidth="100%">
        <Text message={submitLabel} />
      </Button>
      <Button type="button" kind={BUTTON_KINDS.TEXT} onClick={() => dispatch(navigatePush('/login'))}>
        <Text message={messages.cancel} />
      </Button>
    </FormButtons>
  );
};
