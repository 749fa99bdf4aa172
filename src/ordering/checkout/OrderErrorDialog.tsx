import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { clearError } from '~/core/actions/ordering';
import { errorReply } from '~/core/api/failures';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { asText } from '~/core/helpers/contentRecords';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { lastOrderFailure } from '~/state/ordering/ordering';
import type { BasketItem } from '~/state/types/ordering';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { AT_YOUR_SERVICE_PATH } from '../paths';
import { useBackToMenu } from '../useBackToMenu';

const VENUE_CLOSED = 'CM-7008';
const ITEMS_UNAVAILABLE = 'CM-7009';

/** The server lists the ids like "[A1,B2]" or "[A1, B2]". Each name gets a line of its own. */
const unavailableMessage = (idList: unknown, entries: readonly BasketItem[]) => {
  const ids = asText(idList)?.replace(/[[\]]/g, '').split(',') ?? [];
  const lines = ids
    .flatMap(id => entries.filter(entry => entry.id === id.trim()))
    .map(({ name = '' }) => `\n ${name} \n`);
  return formatMessage(messages.orderItemUnavailableError) + lines.join('');
};

/** Explains the two refusals that the guest can act on. Leaving the dialog counts as "OK". */
export const OrderErrorDialog = ({ entries }: { entries: readonly BasketItem[] }) => {
  const dispatch = useDispatch();
  const backToMenu = useBackToMenu();
  const failure = useSelector(lastOrderFailure);
  // The last failure is stored, and one from an earlier visit must open no dialog.
  const [earlierFailure] = useState(failure);
  const { secondaryStatusCode: code, optionalData } =
    (failure && failure !== earlierFailure && errorReply(failure)) || {};

  const leave = () => {
    dispatch(clearError());
    if (code === VENUE_CLOSED) dispatch(navigatePush(AT_YOUR_SERVICE_PATH));
    else backToMenu();
  };

  if (code !== VENUE_CLOSED && code !== ITEMS_UNAVAILABLE) return null;
  const message =
    code === VENUE_CLOSED
      ? formatMessage(messages.orderVenueClosedError)
      : unavailableMessage(optionalData?.items, entries);
  return <AppDialog isOpen type={DIALOG_ALERT} message={message} onButtonPress={leave} />;
};
