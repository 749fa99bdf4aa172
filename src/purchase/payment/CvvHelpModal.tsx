/*
 * Explains in a dialog where to find a card's security code, with a text and pictures of both
 * sides of a card. The caller owns the open state: a press of the button is only reported, and the
 * dialog stays until `isOpen` changes.
 */
import { GUIDE_IMAGES } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { ResponsiveModal } from '~/widgets/dialogs/ResponsiveModal';
import { Text } from '~/widgets/Text';
import { Body2, H3 } from '~/widgets/typography/Typography';

/**
 * Two equal columns, with each picture scaled to the width of its own.
 */
const Cards = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: '1rem',
  img: { width: '100%' },
});

export const CvvHelpModal = ({ isOpen, onButtonPress }: { isOpen: boolean; onButtonPress(): void }) => (
  <ResponsiveModal
    isOpen={isOpen}
    onButtonPress={onButtonPress}
    contentLabel={formatMessage(messages.findCVV)}
  >
    <H3 component="h1" align="center" margin="0">
      <Text message={messages.findCVV} />
    </H3>
    <Body2 margin="1rem 0">
      <Text message={messages.howToFindCVV} />
    </Body2>
    <Cards>
      <img src={GUIDE_IMAGES['card-back']} alt={formatMessage(messages.backOfCardAlt)} />
      <img src={GUIDE_IMAGES['card-front']} alt={formatMessage(messages.frontOfCardAlt)} />
    </Cards>
  </ResponsiveModal>
);
