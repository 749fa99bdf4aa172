/*
 * Shows the dress code of one day as a line of text and opens the explaining dialog from it. The
 * day comes from the prop or from the selected day in the store, and its code is then looked up by
 * that date. A code with a manual text is shown as a plain label, while the others become a
 * button. The open state of the dialog lives in this component.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { parseIsoUtc } from '~/core/helpers/dates';
import { getDressCodeText } from '~/core/helpers/dressCodes';
import { messages } from '~/messages/messages';
import { hideDresscodeSelector } from '~/state/account/bookings';
import { appItinerary } from '~/state/app';
import { appDresscodeByDate } from '~/state/dining/dressCode';
import { shipDate } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { Body3 } from '~/widgets/typography/Typography';
import { DressCodeModal } from './DressCodeModal';

/**
 * Inherits the font size so that the button blends into the sentence around it.
 */
const LabelButton = styled(Button)({ fontSize: 'inherit', fontWeight: 700, margin: 0 });
const PlainLabel = styled('span')({ textTransform: 'capitalize' });

/**
 * The line "Tonight's Dress: …" for an ISO date, by default the selected day. It is hidden for past days, and while
 * the voyage is too far ahead for its dress codes to be known.
 */
export const DressCodeTonight = ({ date }: { date?: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  // A given date wins over the selected day. With neither, the lookup uses an empty string.
  const day = useSelector((state: RootState) => date ?? appItinerary(state)?.selectedDate ?? '');
  const dressCode = useSelector((state: RootState) => appDresscodeByDate(state, day));
  const isTooEarly = useSelector(hideDresscodeSelector);
  const today = useSelector(shipDate);
  // Stands after all hooks, so that their order stays the same on each render. The comparison is
  // strict, so a day equal to the ship's date is still shown. While the ship's date is unknown, no
  // day counts as past.
  if (isTooEarly || (today && parseIsoUtc(day) < today)) return null;

  const text = getDressCodeText(dressCode);
  const label = dressCode?.manual ? (
    <PlainLabel>{text}</PlainLabel>
  ) : (
    <LabelButton
      type="button"
      kind={BUTTON_KINDS.TEXT}
      aria-haspopup="dialog"
      onClick={() => setIsOpen(true)}
    >
      {text}
    </LabelButton>
  );
  // The label goes into the message as an element, so a translation can put it anywhere in the
  // line. With a manual code nothing here opens the dialog.
  return (
    <>
      <Body3 align="center" color="secondary" textTransform="uppercase" margin="0.25rem 0 0.5rem">
        <Text message={messages.dressCodeTonight} values={{ dressCode: label }} />
      </Body3>
      <DressCodeModal isOpen={isOpen} onButtonPress={() => setIsOpen(false)} />
    </>
  );
};
