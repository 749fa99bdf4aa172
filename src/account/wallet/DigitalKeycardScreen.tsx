/*
 * Shows the guest's digital keycard as a raised card face over a white sheet of travel details.
 * The hook useKeycard supplies both the keycard and the loading flag, and the two are judged
 * separately. The keycard picks the background and then goes to the header, the detail fields and
 * the loyalty badge, which each read what they need from it.
 */
import { DateTime } from 'luxon';
import { formatDate } from '~/core/helpers/dates';
import { joinTexts } from '~/core/helpers/text';
import { messages } from '~/messages/messages';
import type { DigitalKeycard } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { KeycardBackground } from '~/widgets/cards/KeycardBackground';
import { type PassField, PassFields } from '~/widgets/cards/PassFields';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { KeycardHeader } from './KeycardHeader';
import { KeycardLoyaltyBadge } from './KeycardLoyaltyBadge';
import { keycardBackgroundType } from './keycardLook';
import { useKeycard } from './useKeycard';

const Background = styled(KeycardBackground)({ display: 'flex', flexDirection: 'column', flexGrow: 1 });

/**
 * The card face above has a bottom margin of -3rem and so hangs over this sheet. The top padding
 * makes up for it: 4.5rem less 3rem leaves 1.5rem clear below the card. Change the two together.
 */
const Sheet = styled(PagePadding)({
  flexGrow: 1,
  paddingTop: '4.5rem',
  background: theme.white,
  boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.2)',
});

const BadgeRow = styled('div')({ marginTop: '1rem', textAlign: 'right' });

/**
 * Port and short date share one value, with the port first and a line break between them.
 */
const portAndDate = (port?: string, date?: string) =>
  joinTexts('\n', port, formatDate(date, DateTime.DATE_SHORT));

/**
 * The last field takes its label from the data: the muster station is the label and the lifeboat
 * its value, in type twice as large.
 */
const detailsOf = (keycard: DigitalKeycard): PassField[] => [
  { label: messages.embark, value: portAndDate(keycard.embarkPortName, keycard.embarkDate) },
  { label: messages.disembark, value: portAndDate(keycard.disembarkPortName, keycard.disembarkDate) },
  { label: messages.shipPhone, value: keycard.shipPhone },
  { label: messages.stateroom, value: keycard.cabin },
  { label: messages.diningInformation, value: keycard.dining, span: true },
  {
    label: keycard.musterStation,
    value: <span style={{ fontSize: '2em', lineHeight: 1.2 }}>{keycard.lifeboat}</span>,
  },
];

/** The guest's keycard. The stored one is shown when the request fails, so it works without a network. */
export const DigitalKeycardScreen = () => {
  usePageTitle(messages.cruisePass, messages.myAccount);
  const { keycard, isLoading } = useKeycard();
  // A stored keycard stays visible under the overlay while a request runs. The message about a
  // missing keycard waits until loading has ended, so it does not flash up before the answer.
  return (
    <PageBody>
      <LoadingOverlay display={isLoading} />
      {keycard && (
        <Background background={keycardBackgroundType(keycard)}>
          <KeycardHeader keycard={keycard} />
          <Sheet>
            <ContentColumn>
              <PassFields fields={detailsOf(keycard)} />
              <BadgeRow>
                <KeycardLoyaltyBadge keycard={keycard} />
              </BadgeRow>
            </ContentColumn>
          </Sheet>
        </Background>
      )}
      {!keycard && !isLoading && (
        <Body1 align="center" margin="3rem 1.5rem">
          <Text message={messages.noDigitalKeycardAvailable} />
        </Body1>
      )}
    </PageBody>
  );
};
