/*
 * Offers the guest a keycard scan or the manual registration form, and redirects straight to the
 * manual form outside the bridge. A scan passes through the camera hook to the barcode scanner,
 * and the text it reads goes to the store as a keycardScan action. Local state tracks the scan and
 * its notice, while the progress of the lookup that follows is read from the store.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { keycardScan, saveFidelioId } from '~/core/actions/registration';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { scanBarcode } from '~/core/phone/barcodeScanner';
import { isInsideBridge } from '~/core/phone/device';
import { GUIDE_IMAGES } from '~/data/images';
import { Redirect } from '~/frame/routes/Redirect';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isWaitingFor } from '~/state/waiting';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { CenteredImage } from '~/widgets/media/CenteredImage';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { CenteredButtons } from '../FormButtons';
import { CameraNotice } from '../keycard/CameraNotice';
import { useCamera } from '../keycard/useCamera';

/** Opens the full registration form, emptied of earlier values. */
const MANUALLY = { pathname: '/registration/onboard/step/0', state: { forceInitialize: true } } as const;

/**
 * The prompt is formatted once, when the module loads, with the formatted stateroom label filled
 * in as roomName.
 */
const SCANNER = {
  formats: ['ITF'],
  prompt: formatMessage(messages.scanKeycardHelpText, { roomName: formatMessage(messages.stateroom) }),
};

/**
 * A text that was read goes to the store, while a cancelled scan and a camera error both end up in
 * the same notice string, the later one replacing the earlier.
 */
const useRegistrationScan = () => {
  const dispatch = useDispatch();
  const [isScanning, setIsScanning] = useState(false);
  /** The reason why the last scan read no card. */
  const [notice, setNotice] = useState('');

  const { isCameraRefused, runScan } = useCamera(error =>
    setNotice(formatMessage(messages.scanKeycardFailed, { error: String(error) })),
  );
  const readCard = async () => {
    const { cancelled, text } = await scanBarcode(SCANNER);
    // A cancelled scan read no card, so it stops here with a notice and starts no lookup.
    if (cancelled) setNotice(formatMessage(messages.scanKeycardCancelled));
    else dispatch(keycardScan(text));
  };
  const scan = async () => {
    // Raised before the first await so that the overlay covers the screen while the scanner is
    // opening. It comes down once runScan has resolved, by which time readCard has already
    // dispatched its card text.
    setIsScanning(true);
    await runScan(readCard);
    setIsScanning(false);
  };
  return { scan, isScanning, isCameraRefused, notice, closeNotice: () => setNotice('') };
};

const KeycardOffer = () => {
  const dispatch = useDispatch();
  const { scan, isScanning, isCameraRefused, notice, closeNotice } = useRegistrationScan();
  // The scan flag covers the camera part, and this one covers the keycardScan action that follows
  // it.
  const isLookingUp = useSelector(isWaitingFor(keycardScan.type));
  usePageTitle(messages.onboardAccountRegistration);
  // The last scan may have been another guest's keycard, so its id is cleared whenever this screen opens.
  useEffect(() => void dispatch(saveFidelioId(null)), [dispatch]);

  // This return has to stay below the hooks, because React needs the same hook calls on every
  // render. The component stays mounted behind the overlay, so the effect that clears the id does
  // not run again after a scan.
  if (isScanning || isLookingUp) return <LoadingOverlay display />;
  return (
    <>
      <PageHeading
        title={<Text message={messages.welcomeOnBoard} />}
        subtitle={<Text message={messages.toGetStartedScanKeycard} />}
      />
      <CenteredImage src={GUIDE_IMAGES.keycard} alt={formatMessage(messages.keycard)} width="50%" />
      {isCameraRefused && <CameraNotice />}
      <CenteredButtons>
        <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => void scan()}>
          <Text message={messages.scanMyKeycard} />
        </Button>
        <Button
          type="button"
          kind={BUTTON_KINDS.SECONDARY_TEXT}
          onClick={() => dispatch(navigatePush(MANUALLY))}
        >
          <Text message={messages.registerManually} />
        </Button>
      </CenteredButtons>
      <AppDialog isOpen={notice !== ''} type={DIALOG_ALERT} message={notice} onButtonPress={closeNotice} />
    </>
  );
};

/**
 * The onboard registration starts with a keycard scan, which identifies the guest. A plain browser skips it.
 */
export const OnboardRegistrationStart = () =>
  isInsideBridge() ? (
    <PageBody>
      <PagePadding>
        <KeycardOffer />
      </PagePadding>
    </PageBody>
  ) : (
    <Redirect to={MANUALLY} />
  );
