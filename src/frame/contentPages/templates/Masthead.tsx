/*
 * Draws a page as a column: a band with the headline at its foot, the body, and a button at the
 * end. Both exported templates share this layout and differ in the band's height, in whether the
 * subhead is shown, and in what a button needs to appear. They settle that last point themselves
 * and pass it on as `hasButton`.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { HEADLINE_SHADE } from '~/widgets/media/headlineShade';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body1, H1, H2 } from '~/widgets/typography/Typography';
import { PageButton } from './PageButton';
import type { PageTemplateProps } from './pageTemplate';

/**
 * Without a picture `background` is undefined and the primary colour fills the band.
 * `backgroundColor` has to follow `background`, since the shorthand would otherwise reset the
 * colour.
 */
const Band = styled('header')<{ $height: string; $image?: string }>(({ $height, $image }) => ({
  alignItems: 'end',
  background: $image && `${HEADLINE_SHADE}, ${coveringImage($image)}`,
  backgroundColor: theme.primary,
  display: 'flex',
  height: $height,
  padding: '1.5rem',
}));

const Headline = styled(H1)({ textShadow: `0 0 8px ${theme.black}` });

const Sheet = styled('article')({ display: 'flex', flexDirection: 'column', minHeight: '100%' });

const Body = styled('div')({ flex: 1, padding: '1.5rem' });

interface MastheadProps extends Omit<PageTemplateProps, 'subhead'> {
  height: string;
  hasButton: boolean;
  children?: ReactNode;
}

/** A page under a picture that carries its headline. */
const Masthead = ({ headline, content, image, button, height, hasButton, children }: MastheadProps) => (
  <Sheet>
    <Band $height={height} $image={image?.src}>
      <Headline color="white">{headline}</Headline>
    </Band>
    <Body>
      {children}
      {content && <Body1 component={SanitizedHtml} html={content} />}
    </Body>
    {button && hasButton && <PageButton kind={BUTTON_KINDS.GUIDED_PAGE} button={button} />}
  </Sheet>
);

/**
 * A link without an address, such as one that has only an `action`, gets no button here, while
 * `ThirdMast` shows it once it has an `onClick` and a text.
 */
export const HalfMast = ({ subhead: _, ...page }: PageTemplateProps) => (
  <Masthead {...page} height="50vh" hasButton={Boolean(page.button?.url && page.button.text)} />
);

export const ThirdMast = ({ subhead, ...page }: PageTemplateProps) => (
  <Masthead
    {...page}
    height="33vh"
    hasButton={Boolean((page.button?.url || page.button?.onClick) && page.button.text)}
  >
    {subhead && <H2>{subhead}</H2>}
  </Masthead>
);
