/*
 * Lays out a page as a grid, with the texts and the picture in one cell and the button below. Each
 * part after the headline is left out when its content is missing: the picture needs both an
 * address and an alternative text, the button both a type and a text.
 */
import { styled } from '~/theme/styled';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body1, H1, H2 } from '~/widgets/typography/Typography';
import { PageButton } from './PageButton';
import { PageImage } from './PageImage';
import type { PageTemplateProps } from './pageTemplate';

/**
 * Content that is wider than the sheet, such as a table, scrolls sideways inside it.
 */
const Sheet = styled('article')({
  display: 'grid',
  gap: '1.5rem',
  overflowX: 'auto',
  padding: '1.5rem',
});

/** One step of a guide. */
export const Guide = ({ headline, subhead, content, image, button }: PageTemplateProps) => (
  <Sheet>
    <div>
      <H1>{headline}</H1>
      {subhead && <H2>{subhead}</H2>}
      {content && <Body1 component={SanitizedHtml} html={content} />}
      {image?.src && image.alt && <PageImage src={image.src} alt={image.alt} />}
    </div>
    {button?.type && button.text && (
      <CenteredColumn>
        <PageButton kind={BUTTON_KINDS.TERTIARY_CTA} button={button} />
      </CenteredColumn>
    )}
  </Sheet>
);
