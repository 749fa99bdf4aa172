/*
 * Shows a card with a picture and three numbered steps for joining the ship's network. The name of
 * the network is built from the ship's name in the store and appears in bold in the second step.
 * The component keeps no state and does not check the connection itself.
 */
import { useSelector } from 'react-redux';
import { GUIDE_IMAGES } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shipName } from '~/state/ship';
import { styled } from '~/theme/styled';
import { SlideCard } from '~/widgets/cards/Card';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { NumberedStepList } from '~/widgets/lists/NumberedStepList';
import { CenteredImage } from '~/widgets/media/CenteredImage';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { shipWifiWord } from './shipWifiWord';

/**
 * The ratio ties the height to the width: a picture 480px wide is 320px high.
 */
const Picture = styled(CenteredImage)({ aspectRatio: '3 / 2' });

/** Shown in place of an onboard feature to a guest who is on the voyage but not on the ship's network. */
export const WifiInstructions = () => {
  // `shipWifiWord` accepts a missing name, so this also works before the ship is known: "ms
  // Averyn" gives "Averyn", and null gives "WiFi". The result is formatted to a plain string first
  // because it is then wrapped in `strong` as a value of another message.
  const wifiName = formatMessage(messages.wifiName, { shipName: shipWifiWord(useSelector(shipName)) });
  usePageTitle(messages.wifiInstructions);

  // The bold parts are passed into the surrounding message as elements. This keeps each sentence
  // one message, and its text decides where the bold part stands. The steps are numbered by their
  // order in the list, so moving an item changes its number.
  return (
    <ContentColumn>
      <SlideCard data-component-id="wifi-connect-instructions">
        <Picture src={GUIDE_IMAGES.wifi} alt="connect to wifi" width="480px" />
        <PaddingBox top right left>
          <Body1 component="h1" margin="0 0 1.5rem">
            <Text
              message={messages.wifiConnectionHeaderA}
              values={{
                wifiConnectionHeaderB: (
                  <strong>
                    <Text message={messages.wifiConnectionHeaderB} />
                  </strong>
                ),
              }}
            />
          </Body1>
          <Body1 component={NumberedStepList}>
            <li>
              <Text message={messages.wifiConnectionStep1} />
            </li>
            <li>
              <Text
                message={messages.wifiConnectionStep2}
                values={{ wifiName: <strong>{wifiName}</strong> }}
              />
            </li>
            <li>
              <Text
                message={messages.wifiConnectionStep3a}
                values={{
                  wifiConnectionStep3b: (
                    <strong>
                      <Text message={messages.wifiConnectionStep3b} />
                    </strong>
                  ),
                }}
              />
            </li>
          </Body1>
        </PaddingBox>
      </SlideCard>
    </ContentColumn>
  );
};
