/*
 * Draws the wide card that opens the Cruise 101 dialog; it holds no state and leaves the opening
 * to the handler it is given.
 */
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body3, H3 } from '~/widgets/typography/Typography';
import { homeCard } from '../homeCard';

const Surface = styled('button')({
  ...bareButton,
  ...homeCard,
  display: 'grid',
  gridTemplateColumns: '1fr auto',
  alignItems: 'center',
  gap: '1rem',
  padding: '1rem',
  color: theme.primary,
  textAlign: 'left',
});

/**
 * The heading and text are rendered as spans, since a button may not contain heading or paragraph
 * elements. The title therefore looks like a heading but is not one in the page's outline.
 */
export const Cruise101Button = ({ clickHandler }: { clickHandler(): void }) => (
  <Surface type="button" onClick={clickHandler}>
    <span>
      <H3 component="span" display="block" margin="0 0 0.25rem">
        <Text message={messages.cruise101} />
      </H3>
      <Body3 component="span">
        <Text message={messages.cruise101Button} />
      </Body3>
    </span>
    <Icons.QELArrowLink width={28} height={28} />
  </Surface>
);
