/*
 * Shows the editors' title, copy and link, centred and in that order, each only when it has
 * content.
 */
import { useSelector } from 'react-redux';
import { styled } from '~/theme/styled';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, H2 } from '~/widgets/typography/Typography';
import { homeCopyBlock } from './selectors';
import { TextLinkButton } from './TextLinkButton';

const Block = styled('section')({
  display: 'grid',
  justifyItems: 'center',
  gap: '0.75rem',
  padding: '1rem 0',
  textAlign: 'center',
  '& p': { margin: 0 },
});

export const HomeCopyBlock = () => {
  // The fallback object lets the block render without a copy block in the store. The link needs
  // both its title and its target.
  const { copyBlockTitle, copy, urlLink, urlTitle } = useSelector(homeCopyBlock) ?? {};
  return (
    <Block>
      {copyBlockTitle && <H2 margin="0">{copyBlockTitle}</H2>}
      {copy && <Body2 component={SanitizedHtml} html={copy} />}
      {urlTitle && urlLink && <TextLinkButton link={urlLink}>{urlTitle}</TextLinkButton>}
    </Block>
  );
};
