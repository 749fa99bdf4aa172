/*
 * Lays out a contribution as lines of a label and a value. The amounts come from the caller and
 * the number of days from the store. Nothing is multiplied here, so the total appears as it was
 * passed in, even if it doesn't match the lines above it.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { Contribution } from '~/core/actions/crewAppreciation';
import { formatMoney } from '~/core/helpers/numbers';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { daysOnShip } from './contribution';

const Rows = styled('div')<{ $gap: string }>(({ $gap }) => ({ display: 'grid', gap: $gap }));
const Line = styled(Body2)({ display: 'flex', justifyContent: 'space-between', gap: '1rem' });

const Row = ({ label, isTotal, children }: { label?: Message; isTotal?: boolean; children: ReactNode }) => (
  <Line bold={isTotal} color={isTotal ? 'secondary' : undefined} fontSize={isTotal ? '24px' : undefined}>
    <span>
      <Text message={label} />
    </span>
    <span>{children}</span>
  </Line>
);

/** The daily amount, the days and the total. "Adjust Out" has only its total. */
export const ContributionAmounts = ({
  contribution,
  gap,
}: {
  /**
   * A missing selectedOption is not 'none', so the daily lines are shown for it too.
   */
  contribution: Partial<Contribution>;
  /**
   * A CSS length for the space between the lines, such as the 24px of the confirmation screen.
   */
  gap: string;
}) => {
  const days = useSelector(daysOnShip);
  return (
    <Rows $gap={gap}>
      {contribution.selectedOption !== 'none' && (
        <>
          <Row label={messages.crewAppreciationDailyPerPerson}>
            {formatMoney(contribution.perPersonAmount, '$')}
          </Row>
          <Row label={messages.crewAppreciationNumberOfDays}>{days}</Row>
          <Divider />
        </>
      )}
      <Row label={messages.crewAppreciationTotal} isTotal>
        {formatMoney(contribution.finalAmount, '$')}
      </Row>
    </Rows>
  );
};
