/*
 * Draws the top of a boarding pass: a check-in line, the embarkation and disembarkation ports on
 * either side of a ship, and a perforated edge. The visible texts are hidden from screen readers,
 * which get one combined heading per port instead. Dates and the check-in line are derived from
 * the pass by the helpers in passTimes.
 */
import { WALLET_PASS_IMAGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { BoardingPass } from '~/state/types/booking';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { Body2Bold, Body3, Body4, H1, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { checkInLine, passDate } from './passTimes';

/**
 * A 24px circle moved up by half its size, so that its centre lies at the dashed line. Without
 * `content` the pseudo-element would not exist.
 */
const CUT_OUT = {
  content: '""',
  position: 'absolute',
  top: '-12px',
  width: '24px',
  height: '24px',
  borderRadius: '50%',
  background: theme.white,
} as const;

/**
 * `position` anchors the perforation, and `overflow` cuts off the outer half of its circles. The
 * zero minimum keeps both port columns equally wide when a name is long. The bottom padding, 28px
 * at a 16px root size, keeps the text above the 24px circles. The gradient has one colour twice
 * because only the last background layer may be a plain colour; it darkens the image behind the
 * white text.
 */
const Header = styled('header')({
  position: 'relative',
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr) 40px minmax(0, 1fr)',
  alignContent: 'center',
  gap: '0.75rem 0.25rem',
  minHeight: '200px',
  padding: '0.75rem 1rem 1.75rem',
  overflow: 'hidden',
  color: theme.white,
  textAlign: 'center',
  background: `linear-gradient(#000a, #000a), ${coveringImage(WALLET_PASS_IMAGES['boarding-pass'])} ${theme.primary}`,
});

const InformationLine = styled(Body2Bold)({ gridColumn: '1 / -1' });

/**
 * The middle column is 40px wide and the ship 24px, which leaves 8px for the dashed line on each
 * side.
 */
const Crossing = styled('div')({
  display: 'flex',
  alignItems: 'center',
  height: '5.5rem',
  '&::before, &::after': { content: '""', flex: 1, borderTop: '1px dashed' },
});

/**
 * The sides are moved out by 12px, half a circle, so each edge of the header shows a half-round
 * notch.
 */
const Perforation = styled('div')({
  position: 'absolute',
  inset: 'auto 0 12px',
  borderTop: '2px dashed',
  '&::before': { ...CUT_OUT, left: '-12px' },
  '&::after': { ...CUT_OUT, right: '-12px' },
});

interface PortBlockProps {
  heading: Message;
  date: string;
  code?: string;
  port?: string;
  pier?: string;
  /**
   * Only read out, never shown by the block, because the header shows this line itself.
   */
  information?: string;
}

/**
 * Missing parts are filtered out before joining, so a pass without a pier leaves no stray comma. A
 * tabIndex of -1 lets scripts focus the heading but keeps it out of the tab order.
 */
const PortBlock = ({ heading, date, code, port, pier, information }: PortBlockProps) => (
  <div>
    <ScreenReaderOnly component="h2" tabIndex={-1}>
      {[formatMessage(heading), date, code, port, pier, information].filter(Boolean).join(', ')}
    </ScreenReaderOnly>
    <div aria-hidden>
      <Body3 color="white">{date}</Body3>
      <H1 component="p" color="white" fontSize="40px" margin="0.25rem 0" textTransform="uppercase">
        {code}
      </H1>
      <Body4 color="white" textTransform="uppercase">
        {port}
      </Body4>
      <Body4 color="white" textTransform="uppercase">
        {pier}
      </Body4>
    </div>
  </div>
);

export const BoardingPassHeader = ({ pass }: { pass: BoardingPass }) => {
  // Used twice: as the visible line, which is aria-hidden, and within the spoken heading of the
  // embarkation port.
  const information = checkInLine(pass.embarkDateTime);
  return (
    <Header>
      <InformationLine aria-hidden color="white">
        {information}
      </InformationLine>
      <PortBlock
        heading={messages.embark}
        date={passDate(pass.embarkDateTime)}
        code={pass.embarkPortCode}
        port={pass.embarkPort}
        pier={pass.embarkPier}
        information={information}
      />
      <Crossing>
        <Icons.Ship width={24} />
      </Crossing>
      <PortBlock
        heading={messages.disembark}
        date={passDate(pass.disembarkDateTime)}
        code={pass.disembarkPortCode}
        port={pass.disembarkPort}
        pier={pass.disembarkPier}
      />
      <Perforation />
    </Header>
  );
};
