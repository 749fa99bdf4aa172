/*
 * Renders the Wi-Fi help as a heading, a description and one section for each entry of `WAYS`,
 * whose steps become a bullet list. All steps are formatted with the same link to the connection
 * guide as the value `learnHow`, so a message decides by its own wording where that link stands.
 * The link also gets `closeHandler`, so that following it can close the sheet around this content.
 */
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BulletList } from '~/widgets/lists/BulletList';
import { Text } from '~/widgets/Text';
import { Body1, H1, H2 } from '~/widgets/typography/Typography';
import { ClosingLink } from '../menus/ClosingLink';

/**
 * The message ids serve as React keys, so a title may occur only once here, and a step only once
 * within its entry.
 */
const WAYS: readonly { title: Message; steps: readonly Message[] }[] = [
  {
    title: messages.wifiModalConnectToShipWiFi,
    steps: [messages.wifiModalTurnOnAirplaneShipWiFi, messages.wifiModalTurnOnYourDeviceShipWiFi],
  },
  {
    title: messages.wifiModalConnectToWiFiAtAPort,
    steps: [messages.wifiModalTurnOffAirplaneWiFiAtAPort, messages.wifiModalTurnOnYourDeviceWiFiAtAPort],
  },
  {
    title: messages.wifiModalUseCellularData,
    steps: [messages.wifiModalTurnOffAirplaneCellularData, messages.wifiModalRoamingChargesCellularData],
  },
];

const GuideLink = styled(ClosingLink)({ color: theme.primary });

interface WifiHelpContentProps {
  closeHandler(): void;
}

/** How to get online, aboard and ashore. */
export const WifiHelpContent = ({ closeHandler }: WifiHelpContentProps) => {
  const learnHow = (
    <GuideLink to="/content/offline/guide/connectWiFi" close={closeHandler}>
      <Text message={messages.wifiModalLearnHowShipWiFi} />
    </GuideLink>
  );
  return (
    <>
      <H1>
        <Text message={messages.wifiModalHeader} />
      </H1>
      <Body1>
        <Text message={messages.wifiModalDescription} />
      </Body1>
      {WAYS.map(({ title, steps }) => (
        <section key={title.id}>
          <H2 color="secondary">
            <Text message={title} />
          </H2>
          <Body1 component={BulletList}>
            {steps.map(step => (
              <li key={step.id}>
                <Text message={step} values={{ learnHow }} />
              </li>
            ))}
          </Body1>
        </section>
      ))}
    </>
  );
};
