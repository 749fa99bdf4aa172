/*
 * Frames a confirmation: heading, checkmark, caption, details and one button that leads on. The
 * details start out hidden behind a hint, and either a gesture or a click on that hint reveals
 * them through the same state. The title serves both as the page title and as the visible heading,
 * and the focus moves to the page title once when the sheet appears.
 */
import { type ReactNode, useEffect } from 'react';
import { focusPageTitle } from '~/core/helpers/page';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useRevealGesture } from '~/widgets/hooks/useRevealGesture';
import { Icon } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { Stack } from '~/widgets/page/pageParts';
import { ScrollHint } from '~/widgets/scroll/ScrollHint';
import { Text } from '~/widgets/Text';
import { Body1, H1 } from '~/widgets/typography/Typography';
import { LabeledLine } from '../LabeledLine';

/**
 * Sheet grows to fill the column around it and Content grows within Sheet, which pushes the button
 * to the lower end even when the details are short.
 */
const Sheet = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  width: '100%',
  maxWidth: '550px',
  margin: '0 auto',
  textAlign: 'center',
  paddingBottom: PAGE_END,
});

// The content is not centred vertically, or the heading would jump when the details appear.
const Content = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  gap: '1.25rem',
  padding: '2rem 1.5rem',
});

const Details = styled(Stack)({
  // The hint's own colour is meant for a dark background.
  '& > button svg': { color: theme.primary },
});

export interface ConfirmationSheetProps {
  /**
   * This must be plain text, not a node, because it is also passed to the hook that sets the page
   * title.
   */
  title: string;
  subtitle?: ReactNode;
  /**
   * Shows below the details, and like them only after the reveal.
   */
  ticketInfo?: ReactNode;
  /** Shows above the hint while the details are hidden. */
  viewMoreContent?: ReactNode;
  /**
   * The button stays available while the details are hidden, so the guest can move on without
   * opening them.
   */
  action: { label: ReactNode; onClick(): void };
}

/** The frame of every confirmation. Its children are the details, which the guest reveals. */
export function ConfirmationSheet({
  title,
  subtitle,
  caption,
  ticketInfo,
  viewMoreContent,
  action,
  children,
}: ConfirmationSheetProps & { caption?: ReactNode; children: ReactNode }) {
  // The hook returns the state together with the function that sets it. The hint calls that
  // function on click, so the details can also be reached without a drag.
  const [isRevealed, reveal] = useRevealGesture();
  usePageTitle(title);
  // The empty dependency list limits this to the first mount. Run after each render, it would pull
  // the focus away from the guest, for instance when the details open.
  useEffect(() => {
    focusPageTitle();
  }, []);

  // The children are not rendered at all before the reveal, rather than merely hidden by a style,
  // so neither the page nor a screen reader finds them earlier.
  return (
    <Sheet>
      <Content>
        <H1 margin="0">{title}</H1>
        {subtitle && <Body1 margin="0">{subtitle}</Body1>}
        <Icon
          IconComponent={<Icons.Checkmark />}
          background="primary"
          padding="1.75rem"
          color={theme.shorex.bookingConfirmation.icon}
          width="8rem"
          height="8rem"
        />
        {caption}
        <Details $gap="1.25rem">
          {isRevealed ? (
            <>
              {children}
              {ticketInfo && <LabeledLine label={messages.ticketInfo}>{ticketInfo}</LabeledLine>}
            </>
          ) : (
            <ScrollHint
              aria-label={formatMessage(messages.clickToViewDetails)}
              onClick={reveal}
              label={
                <>
                  {viewMoreContent}
                  {viewMoreContent && <br />}
                  <Text message={messages.scrollToViewDetails} />
                </>
              }
            />
          )}
        </Details>
      </Content>
      <Button
        type="button"
        kind={BUTTON_KINDS.PRIMARY_CTA}
        buttonWidth="100%"
        noMobileBorderRadius
        normalCase
        onClick={action.onClick}
      >
        {action.label}
      </Button>
    </Sheet>
  );
}
