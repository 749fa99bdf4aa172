/*
 * Runs the keycard scan from the camera to the next screen. `scan` marks the wait and hands
 * `readCard` to `useCamera`, which sorts failures into camera refusals and others. The card's
 * number is looked up before the navigation, so the details step opens with both the number and
 * the name.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { formFailed } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import { validateKeyCardAction } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { scanBarcode } from '~/core/phone/barcodeScanner';
import { commonRouteState } from '~/state/router';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { useCamera } from './useCamera';
import { verifyResBoardCC } from './verifyResBoardCC';

/** Scans a keycard and opens the details step, unless the guest has left the screen meanwhile. */
export const useKeycardScan = () => {
  const dispatch = useThunkDispatch();
  const referrer = useSelector(commonRouteState)?.referrer;
  const isShown = useRef(false);
  useEffect(() => {
    // Set in the effect and not only as an initial value, so that it is true again if React runs
    // the cleanup and then the effect once more.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const readCard = async () => {
    const { cancelled, text: resBoardCC } = await scanBarcode();
    if (cancelled) return;
    // `unwrap()` turns a failed lookup into a throw, which skips the navigation and reaches the
    // callback of `useCamera`.
    const { guestName } = await dispatch(verifyResBoardCC(resBoardCC)).unwrap();
    if (!isShown.current) return;
    const state = { referrer, scan: { resBoardCC, guestName } };
    dispatch(navigateReplace({ pathname: '/login/simple/verify', state }));
  };

  const { isCameraRefused, runScan } = useCamera(error => {
    if (isShown.current) dispatch(formFailed(FORM_NAMES.SIMPLE_LOGIN_SCAN_KEYCARD, error));
  });
  const scan = async () => {
    dispatch(startWaitingFor(validateKeyCardAction.type));
    // `runScan` catches what `readCard` throws, so the wait also ends after a failed or cancelled
    // scan.
    await runScan(readCard);
    dispatch(doneWaitingFor(validateKeyCardAction.type));
  };

  return { scan, isCameraRefused };
};
