/*
 * Lays out a guide as full-height pages with a header, a progress row and a carousel. One index in
 * state drives the stepper and the carousel, and it changes through swipes, the Next button and
 * the two ways back. The outcome goes to the owner through `onCloseRequest`; the pager itself does
 * not hide.
 */
import { type ReactElement, useState } from 'react';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import { clamp } from '~/core/helpers/numbers';
import { BRAND_LOGOS } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { CloseButton } from '~/widgets/button/CloseButton';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Carousel } from '~/widgets/carousel/Carousel';
import { useBackButton } from '~/widgets/hooks/useBackButton';
import { Icons } from '~/widgets/icons/Icons';
import { HeaderBar } from '~/widgets/layout/HeaderBar';
import { Text } from '~/widgets/Text';
import { GuidedFeatureStepper } from './GuidedFeatureStepper';

/**
 * The rows are the header, the stepper and the carousel. `minmax(0, 1fr)` lets the last one become
 * smaller than its content, so a long page scrolls inside `PageView` instead of stretching the
 * grid beyond the screen.
 */
const Rows = styled('div')({
  display: 'grid',
  gridTemplate: 'auto auto minmax(0, 1fr) / 100%',
  height: '100dvh',
  paddingBottom: SAFE_AREA.bottom,
});

const Logo = styled('img')({ display: 'block', maxHeight: '2.7em', width: '156px' });

const Sheet = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  maxWidth: '600px',
  margin: '0 auto',
});

/**
 * The browser handles vertical panning and pinching here and leaves sideways drags to the
 * carousel. On a phone the page grows and pushes the button to the bottom; on a tablet the button
 * follows the text.
 */
const PageView = styled('div')({
  flexGrow: 1,
  overflowY: 'auto',
  touchAction: 'pan-y pinch-zoom',
  [`@media ${theme.devices.tablet}`]: { flexGrow: 0 },
});

/**
 * `&&` doubles the class selector, so this height wins over the button's own styles whatever their
 * order.
 */
const NextButton = styled(Button)({
  flexShrink: 0,
  '&&': { minHeight: '56px' },
  [`@media ${theme.devices.tablet}`]: { margin: '1.5rem auto' },
});

const GuidedFeatureHeader = ({ onBack, onClose }: { onBack(): void; onClose(): void }) => (
  <HeaderBar
    variant="header"
    left={
      <Button
        type="button"
        kind={BUTTON_KINDS.ICON}
        aria-label={formatMessage(messages.back)}
        onClick={onBack}
      >
        <Icons.BackArrow width={24} height={24} color={theme.white} />
      </Button>
    }
    center={
      <Logo
        src={BRAND_LOGOS.white}
        alt={`${formatMessage(messages.brand)} ${formatMessage(messages.homePage)}`}
      />
    }
    right={<CloseButton color="white" onClick={onClose} />}
  />
);

interface GuidedFeaturePagerProps {
  /**
   * The elements need keys, because the sheets around them take over `page.key`.
   */
  pages: readonly ReactElement[];
  /** `DIALOG_ANSWERS.OK` means completed, anything else dismissed. */
  onCloseRequest(result: number): void;
}

/**
 * Expects at least one page, which `ActiveGuide` ensures by rendering nothing without pages.
 */
export const GuidedFeaturePager = ({ pages, onCloseRequest }: GuidedFeaturePagerProps) => {
  const [chosenIndex, setIndex] = useState(0);
  // The list can shrink while a guide is open. With 3 chosen and two pages left, the index becomes
  // 1, so the stepper and the carousel still point at a page.
  const index = clamp(0, chosenIndex, pages.length - 1);
  const dismiss = () => onCloseRequest(DIALOG_ANSWERS.DISMISSED);
  // Counts from the clamped index, so a step back moves the view even after the list has shrunk.
  // On the first page, going back means dismissing.
  const goBack = () => (index === 0 ? dismiss() : setIndex(index - 1));
  // The device's back button does the same as the arrow in the header.
  useBackButton(true, goBack);

  return (
    <Rows>
      <GuidedFeatureHeader onBack={goBack} onClose={dismiss} />
      <GuidedFeatureStepper count={pages.length} index={index} />
      <Carousel index={index} onIndexChange={setIndex}>
        {pages.map((page, place) => (
          <Sheet key={page.key}>
            <PageView tabIndex={0}>{page}</PageView>
            {place < pages.length - 1 && (
              <NextButton
                type="button"
                kind={BUTTON_KINDS.PRIMARY_CTA}
                noMobileBorderRadius
                onClick={() => setIndex(place + 1)}
              >
                <Text message={messages.next} />
              </NextButton>
            )}
          </Sheet>
        ))}
      </Carousel>
    </Rows>
  );
};
