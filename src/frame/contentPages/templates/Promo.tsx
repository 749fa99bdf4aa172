/*
 * Stacks a page's headline, subhead, HTML body, picture and button, with the texts centred unless
 * `align` says otherwise. The headline is styled as an `H3` but marked up as the page's `h1`. A
 * picture without an alternative text is left out, and a button needs only a type, where `Guide`
 * also asks for a text.
 */
import { styled } from '~/theme/styled';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PagePadding } from '~/widgets/page/PagePadding';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body1, H2, H3 } from '~/widgets/typography/Typography';
import { PageButton } from './PageButton';
import { PageImage } from './PageImage';
import type { PageTemplateProps } from './pageTemplate';

/**
 * The picture and the button stay in this column whatever `align` says, since that reaches only
 * the texts.
 */
const Actions = styled(CenteredColumn)({ gap: '1.5rem', marginTop: '1.5rem' });

/** The aspect ratio reserves the picture's room while it loads. */
const Picture = styled(PageImage)({ aspectRatio: '3 / 2', objectFit: 'contain' });

interface PromoProps extends PageTemplateProps {
  align?: 'center' | 'left';
}

export const Promo = ({ headline, subhead, content, image, button, align = 'center' }: PromoProps) => (
  <ContentWidth>
    <PagePadding>
      <H3 component="h1" align={align}>
        {headline}
      </H3>
      {subhead && (
        <H2 align={align} margin="15px 0 0">
          {subhead}
        </H2>
      )}
      {content && <Body1 component={SanitizedHtml} html={content} align={align} />}
      <Actions>
        {image?.src && image.alt && <Picture src={image.src} alt={image.alt} width="480px" />}
        {button?.type && <PageButton kind={BUTTON_KINDS.PRIMARY_CTA} button={button} />}
      </Actions>
    </PagePadding>
  </ContentWidth>
);

/**
 * `align` comes after the spread, so it wins over one in the props.
 */
export const Story = (props: PageTemplateProps) => <Promo {...props} align="left" />;
