import { useState } from 'react';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { InlineLink } from '../shell/InlineLink';

/** The text is a plain string, because a native dialog takes nothing else. */
const TermsDialog = styled(AppDialog)({ p: { whiteSpace: 'pre-line' } });

/** The line by which the guest agrees to the terms of a payment method, with the link that shows them. */
export const CheckinTerms = ({ terms }: { terms: Message }) => {
  const [isOpen, setIsOpen] = useState(false);
  const termsAndConditionsLink = (
    <InlineLink message={messages.termsAndConditions} onClick={() => setIsOpen(true)} />
  );
  return (
    <>
      <Body2 margin="1.25rem 0 0">
        <Text message={messages.mobileCheckInTerms} values={{ termsAndConditionsLink }} />
      </Body2>
      <TermsDialog
        type={DIALOG_ALERT}
        isOpen={isOpen}
        message={formatMessage(terms, { lineBreaks: '\n\n' })}
        onButtonPress={() => setIsOpen(false)}
      />
    </>
  );
};
