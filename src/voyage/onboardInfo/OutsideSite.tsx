import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { openExternalUrl } from '~/core/phone/browser';
import { GateDialog } from '~/frame/dialogs/GateDialog';
import { LoadingPage } from '~/frame/LoadingPage';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

const Departure = ({ leave }: { leave(): void }) => {
  useEffect(leave, [leave]);
  return <LoadingPage />;
};

interface OutsideSiteProps {
  address: string;
  /** What the guest has to know, and agree to, before leaving the app. */
  notice?: Message;
}

/** A screen that is a web site: it opens outside the app, which goes back to where the guest was. */
export const OutsideSite = ({ address, notice }: OutsideSiteProps) => {
  const dispatch = useDispatch();
  const leave = useCallback(() => {
    openExternalUrl(address);
    dispatch(navigateBack());
  }, [address, dispatch]);

  if (!notice) return <Departure leave={leave} />;
  return (
    <GateDialog
      type={DIALOG_CONFIRM}
      message={formatMessage(messages.redirect, { message: formatMessage(notice) })}
      buttons={{ ok: { label: formatMessage(messages.yes) } }}
      onConfirm={leave}
    />
  );
};
