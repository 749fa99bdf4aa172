import type { DateTime } from 'luxon';
import { BRAND_LOGOS } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CruiseCredit } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { H5 } from '~/widgets/typography/Typography';
import { AvailableCreditRow, type FccKind } from './AvailableCreditRow';

/**
 * The border belongs to each item that follows another, so three rows get two lines and none above
 * the first.
 */
const Rows = styled('ul')({
  listStyle: 'none',
  margin: 0,
  padding: 0,
  '& > li + li': { borderTop: `1px solid ${theme.dividerColor}` },
});

const LogoLine = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '1rem',
  marginTop: '1.5rem',
});

const FccEmptyState = ({ text }: { text: Message }) => (
  <>
    <LogoLine>
      <Divider width="20vw" />
      <img src={BRAND_LOGOS.icon} width={35} height={40} alt={formatMessage(messages.logoAltText)} />
      <Divider width="20vw" />
    </LogoLine>
    <H5 component="p" align="center" textTransform="uppercase">
      <Text message={text} />
    </H5>
  </>
);

/**
 * Hidden from screen readers, because its three rows carry no information.
 */
export const FccListSkeleton = () => (
  <Rows aria-hidden>
    {[1, 2, 3].map(row => (
      <li key={row}>
        <TextPlaceholder height={18} width={100} />
        <TextPlaceholder height={32} />
        <TextPlaceholder height={32} />
      </li>
    ))}
  </Rows>
);

interface FccListProps {
  credits: readonly CruiseCredit<DateTime>[];
  kind: FccKind;
  noData: Message;
}

/**
 * Rows are keyed by the credit's number, so numbers should be unique within a list.
 */
export const FccList = ({ credits, kind, noData }: FccListProps) =>
  credits.length === 0 ? (
    <FccEmptyState text={noData} />
  ) : (
    <Rows>
      {credits.map(credit => (
        <AvailableCreditRow key={credit.number} credit={credit} kind={kind} />
      ))}
    </Rows>
  );
