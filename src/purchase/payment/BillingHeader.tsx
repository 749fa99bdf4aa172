import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { H3 } from '~/widgets/typography/Typography';

const CopyButton = styled(Button)({ marginBottom: '0.5rem' });

/** The heading of a card form's billing fields, with the button that fills them from the home address. */
export const BillingHeader = ({
  title,
  onCopyHomeAddress,
}: {
  title: Message;
  onCopyHomeAddress(): void;
}) => (
  <>
    <H3 component="h2" margin="1.5rem 0 1rem">
      <Text message={title} />
    </H3>
    <CopyButton
      type="button"
      kind={BUTTON_KINDS.SECONDARY_CTA}
      buttonWidth="100%"
      onClick={onCopyHomeAddress}
    >
      <Text message={messages.copyHomeAddress} />
    </CopyButton>
  </>
);
