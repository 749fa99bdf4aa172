import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { formFailed } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import { validateKeyCardAction } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { logApp } from '~/core/log';
import { scanBarcode } from '~/core/phone/barcodeScanner';
import { shownLocation } from '~/state/router';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { isCameraRefusal } from './CameraNotice';
import { verifyResBoardCC } from './verifyResBoardCC';

/** Reads a keycard and leads on to the details of its owner, unless the guest has left meanwhile. */
export const useKeycardScan = () => {
  const dispatch = useThunkDispatch();
  const location = useSelector(shownLocation);
  const [isCameraRefused, setCameraRefused] = useState(false);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const readCard = async () => {
    const { cancelled, text: resBoardCC } = await scanBarcode();
    if (cancelled) return;
    const { guestName } = await dispatch(verifyResBoardCC(resBoardCC)).unwrap();
    if (!isShown.current) return;
    const state = { ...(location?.state as object | null), scan: { resBoardCC, guestName } };
    dispatch(navigateReplace({ pathname: '/login/simple/verify', state }));
  };

  const scan = async () => {
    setCameraRefused(false);
    dispatch(startWaitingFor(validateKeyCardAction.type));
    try {
      await readCard();
    } catch (error) {
      logApp('Error while scanning:', error);
      if (isCameraRefusal(error)) setCameraRefused(true);
      else if (isShown.current) dispatch(formFailed(FORM_NAMES.SIMPLE_LOGIN_SCAN_KEYCARD, error));
    } finally {
      dispatch(doneWaitingFor(validateKeyCardAction.type));
    }
  };

  return { scan, isCameraRefused };
};
