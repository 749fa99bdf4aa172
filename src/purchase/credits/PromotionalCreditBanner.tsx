import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getPrecruisePartyAction } from '~/core/actions/bookings';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { IconPrimary } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { lazyComponent } from '~/widgets/lazyComponent';
import { Text } from '~/widgets/Text';
import { Body3, Body3Bold } from '~/widgets/typography/Typography';
import { type CreditKind, hasPromotionalCredit } from './selectors';

const PromotionalCreditModal = lazyComponent(
  () => import('./PromotionalCreditModal'),
  'PromotionalCreditModal',
);

/** The banner unfolds from zero height. While it is folded, `visibility` keeps it from the keyboard and screen readers. */
const Fold = styled('div')<{ $isShown: boolean }>(({ $isShown }) => ({
  display: 'grid',
  flexShrink: 0,
  gridTemplateRows: $isShown ? '1fr' : '0fr',
  visibility: $isShown ? 'visible' : 'hidden',
  transition: 'grid-template-rows 0.25s, visibility 0.25s',
  '& > div': { overflow: 'hidden' },
}));

const Strip = styled('button')({
  ...bareButton,
  display: 'grid',
  gridTemplateColumns: 'auto 1fr auto',
  alignItems: 'center',
  gap: '0.5rem',
  width: '100%',
  minHeight: '44px',
  padding: '0.5rem 1.5rem',
  background: theme.sectionBackground,
  textAlign: 'left',
  cursor: 'pointer',
  '&&:focus': { outlineOffset: '-3px' },
  '& .icon-wrapper': { display: 'block' },
});

/** Tells a party before sailing that it holds credits. Without a `type`, its modal leads to where they are spent. */
export function PromotionalCreditBanner(kind: CreditKind) {
  const dispatch = useDispatch();
  const isShown = useSelector((state: RootState) => hasPromotionalCredit(state, kind));
  const [isOpen, setIsOpen] = useState(false);
  const label = formatMessage(messages.learnMoreAbout, {
    subject: formatMessage(messages.promotionalCredit),
  });
  // The strip is rendered only once there has been a credit, and then stays so that it can fold away.
  const hasBeenShown = useRef(false);
  hasBeenShown.current ||= isShown;

  useOnOpen(() => dispatch(getPrecruisePartyAction()));

  return (
    <Fold $isShown={isShown}>
      <div>
        {hasBeenShown.current && (
          <Strip type="button" aria-label={label} title={label} onClick={() => setIsOpen(true)}>
            <IconPrimary IconComponent={<Icons.FutureCruiseCredit />} width={24} height={24} square />
            <Body3 component="span" color="secondary">
              <Text message={messages.promotionalCreditAvailable} />
            </Body3>
            <Body3Bold component="span" color="link" textTransform="capitalize">
              <Text message={messages.learnMore} />
            </Body3Bold>
          </Strip>
        )}
        {isOpen && <PromotionalCreditModal actionAvailable={!kind.type} onClose={() => setIsOpen(false)} />}
      </div>
    </Fold>
  );
}
