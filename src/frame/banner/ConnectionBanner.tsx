/*
 * Draws the notice that `useConnectionNotice` decides on. The notice selects a row of `CONTENTS`,
 * which supplies colours, icon, text, an optional help action and whether the guest may close the
 * banner. `useAnnouncedText` gets the same notice and moves the focus to the text and back. The
 * help button only dispatches the action of its row, so what opens is up to the store.
 */
import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { wifiModalActions } from '~/core/actions/modals';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { bareButton } from '~/theme/bareButton';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '~/widgets/button/CloseButton';
import { type IconKey, Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body3 } from '~/widgets/typography/Typography';
import { useAnnouncedText } from './useAnnouncedText';
import { type ConnectionNotice, useConnectionNotice } from './useConnectionNotice';

const { connected, disconnected, offline } = theme.guidedWifi;

/**
 * A notice without `help` gets no help button.
 */
interface Content {
  look: { background: string; color: string };
  icon: IconKey;
  text: Message;
  help?: { label: Message; open: UnknownAction };
  canClose: boolean;
}

/**
 * The `Record` type makes the compiler demand a row for each notice, so a new one cannot be
 * forgotten here. Keys and messages do not match by name: `NO_CONNECTION`, where only the cloud is
 * reached during a voyage, shows `disconnected`, while `OFFLINE` shows `noConnection`. `OFFLINE`
 * is the one row without a close button, so it stays until the network state changes.
 */
const CONTENTS: Record<ConnectionNotice, Content> = {
  CONNECTED_CLOUD: { look: connected, icon: 'WiFiShip', text: messages.connectedToCloud, canClose: true },
  CONNECTED_SHIP: { look: connected, icon: 'WiFiShip', text: messages.connectedToShipWifi, canClose: true },
  NO_CONNECTION: {
    look: disconnected,
    icon: 'WiFiShipOffline',
    text: messages.disconnected,
    help: {
      label: messages.connectToShipWifi,
      open: guidedFeatureActions.activeActions.guidedFeatureSetActive('offline-connectWiFi'),
    },
    canClose: true,
  },
  OFFLINE: {
    look: offline,
    icon: 'WiFiOffline',
    text: messages.noConnection,
    help: { label: messages.connectToWiFi, open: wifiModalActions.setModalState(true) },
    canClose: false,
  },
};

/**
 * Serves as the origin for the absolutely positioned strip. It has no height of its own then, and
 * the `zIndex` keeps the strip above the screen that follows.
 */
const Place = styled('div')({ position: 'relative', zIndex: 1 });

/**
 * The banner for a lost connection pushes the page down. The brief "connected" banner overlays it, so that nothing
 * moves.
 */
const Strip = styled('div')<{ $look: Content['look']; $isShort: boolean }>(({ $look, $isShort }) => ({
  ...$look,
  position: $isShort ? 'absolute' : 'static',
  width: '100%',
  display: 'flex',
  alignItems: 'center',
  gap: '0.75rem',
  padding: `0.25rem calc(1rem + ${SAFE_AREA.right}) 0.25rem calc(1rem + ${SAFE_AREA.left})`,
  userSelect: 'none',
}));

/**
 * The text takes the focus from a script, only to be announced, so it shows no outline. The
 * doubled `&&` raises the specificity above that of other focus styles with a single class.
 */
const Notice = styled(Body3)({ '&&:focus': { outline: 'none' } });

const HelpButton = styled('button')({
  ...bareButton,
  color: 'inherit',
  font: 'inherit',
  minHeight: '36px',
  textDecoration: 'underline',
});

/**
 * The automatic margin takes up the free space and pushes the button to the far end of the strip.
 */
const EndButton = styled(CloseButton)({ marginLeft: 'auto' });

/**
 * Tells the guest that the connection is lost, and briefly that it is back. It sits between the header and the
 * screen.
 */
export const ConnectionBanner = () => {
  const dispatch = useDispatch();
  const { notice, isGoodNews, close } = useConnectionNotice();
  const textRef = useAnnouncedText(notice);
  // This return must stay below the hooks. React needs them in the same order on each render, and
  // `useAnnouncedText` has to see the missing notice in order to give the focus back.
  if (!notice) return null;

  const { look, icon, text, help, canClose } = CONTENTS[notice];
  const Drawing = Icons[icon];
  return (
    <Place>
      <Strip $look={look} $isShort={isGoodNews} role="status">
        <Drawing width={28} height={28} />
        <Notice ref={textRef} tabIndex={-1} color="inherit" margin="0">
          <Text message={text} />
        </Notice>
        {help && (
          <Body3 component={HelpButton} type="button" color="inherit" onClick={() => dispatch(help.open)}>
            <Text message={help.label} />
          </Body3>
        )}
        {canClose && <EndButton color="currentColor" size="14px" onClick={close} />}
      </Strip>
    </Place>
  );
};
