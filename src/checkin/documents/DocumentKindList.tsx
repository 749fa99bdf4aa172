/*
 * Renders one button per document kind, in the order received, under a short line of introduction.
 * It keeps no state and applies no rules of its own: the caller supplies the kinds, may pass a
 * test that disables some of them, and gets back the whole kind, code and entry included, when a
 * button is clicked.
 */
import { ariaTitleProps } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import type { DocumentKind } from './kinds';

const KindButtons = styled('div')({
  display: 'grid',
  justifyItems: 'center',
  gap: '1rem',
  marginTop: '1.25rem',
  'button:disabled': { opacity: 0.6, boxShadow: 'none', background: theme.lightGray },
});

interface DocumentKindListProps {
  kinds: readonly DocumentKind[];
  isDisabled?(kind: DocumentKind): boolean;
  onChoose(kind: DocumentKind): void;
}

export const DocumentKindList = ({ kinds, isDisabled, onChoose }: DocumentKindListProps) => (
  <div>
    <Body2 align="center">
      <Text message={messages.verifyTravelDocumentSubText} />
    </Body2>
    <KindButtons>
      {kinds.map(kind => {
        // Without an isDisabled test this is undefined, which leaves the button enabled and the
        // note empty.
        const disabled = isDisabled?.(kind);
        const label = formatMessage(kind.label);
        // The visible label is the same for a disabled kind. The reason goes only into the text
        // for ariaTitleProps, in brackets after the verifyItem message.
        const note = disabled ? ` (${formatMessage(messages.unavailable)})` : '';
        return (
          <Button
            key={kind.code}
            type="button"
            kind={BUTTON_KINDS.SECONDARY_CTA}
            disabled={disabled}
            {...ariaTitleProps(formatMessage(messages.verifyItem, { item: label }) + note)}
            onClick={() => onChoose(kind)}
          >
            {label}
          </Button>
        );
      })}
    </KindButtons>
  </div>
);
