/*
 * Keeps the photo rules behind a scroll hint until the guest asks for them, then shows them in its
 * place.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useRevealGesture } from '~/widgets/hooks/useRevealGesture';
import { PagePadding } from '~/widgets/page/PagePadding';
import { ScrollHint } from '~/widgets/scroll/ScrollHint';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H3 } from '~/widgets/typography/Typography';

const Paper = styled(PagePadding)({
  flexGrow: 1,
  textAlign: 'center',
  // The scroll hint's own colour is meant for a dark page.
  svg: { color: theme.primary },
});

/**
 * Fills the lineBreak placeholder of both messages with a real element, since a newline in the
 * text would collapse to a space in HTML.
 */
const LINE_BREAK = { lineBreak: <br /> };

export const PhotoRequirements = () => {
  // The hook's gesture and a click on the hint lead to the same flag, so a guest who cannot make
  // the gesture can still open the text. Nothing here hides it again.
  const [isRevealed, reveal] = useRevealGesture();
  return (
    <Paper>
      {isRevealed ? (
        <>
          <H3 component="h2">
            <Text message={messages.yourPhotoMustBe} />
          </H3>
          <Body2>
            <Text message={messages.photoRequirements} values={LINE_BREAK} />
          </Body2>
          <Body3 margin="1rem 0 0">
            <Text message={messages.photoRequirementsAdditional} values={LINE_BREAK} />
          </Body3>
        </>
      ) : (
        <ScrollHint
          label={formatMessage(messages.scrollToViewPhotoRequirements)}
          aria-label={formatMessage(messages.clickToViewDetails)}
          onClick={reveal}
        />
      )}
    </Paper>
  );
};
