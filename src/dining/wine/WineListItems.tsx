/*
 * Draws wines as rows that link to their detail pages, with a picture, the name, the family and
 * the price. Rows are memoised, so a filter change leaves those that stay untouched. A plain click
 * is turned into a navigation action, while the real `href` keeps the row a link for the browser
 * and the keyboard.
 */
import { type MouseEvent, memo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Wine } from '~/state/types/dining';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { PlainList } from '~/widgets/lists/PlainList';
import { textVariants } from '~/widgets/typography/textVariants';
import { winePrice } from './winePrice';

/**
 * A filter change may add hundreds of rows at once. They are therefore plain elements that the list styles, and the
 * browser lays out only those in view.
 */
const List = styled(PlainList)({
  '& li': {
    borderTop: `1px solid ${theme.dividerColor}`,
    contentVisibility: 'auto',
    containIntrinsicSize: 'auto 88px',
  },
  '& a': {
    display: 'flex',
    alignItems: 'center',
    gap: '1rem',
    minHeight: '88px',
    textDecoration: 'none',
    '&&:focus': { outlineOffset: '-3px' },
  },
  '& img': { flexShrink: 0, width: '64px', height: '64px', borderRadius: '4px', objectFit: 'cover' },
  '& .names': { flexGrow: 1, minWidth: 0 },
  '& .name': {
    ...textVariants.body2,
    color: theme.textColorHeadingGeneral,
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: 2,
    overflow: 'hidden',
  },
  '& .producer': {
    ...textVariants.body3,
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  },
  '& .price': textVariants.body3Bold,
});

/**
 * `memo` compares `wine` by reference, so filters must pass on the same wine objects. Copies would
 * draw each row again.
 */
const WineListItem = memo(({ wine, listPath }: { wine: Wine; listPath: string }) => {
  const dispatch = useDispatch();
  const picture = getAnchorImageUrl(wine.image);
  // Holds the address that failed and not just a flag, so a row that is given another picture
  // shows it without a reset.
  const [failedPicture, setFailedPicture] = useState<string>();
  // The encoding keeps an id within one path segment: `a/b` becomes `a%2Fb`.
  const path = `${listPath}/${encodeURIComponent(wine.id)}`;
  // Dropping empty parts avoids a stray comma: a wine named `Rioja` without a family gives just
  // `Rioja`.
  const wineDetails = [wine.name, wine.wineFamily].filter(Boolean).join(', ');
  const label = formatMessage(messages.viewWineDetails, { wineDetails });
  const open = (event: MouseEvent) => {
    // Otherwise the browser would follow the hash link as well as the dispatched navigation.
    event.preventDefault();
    dispatch(navigatePush(path));
  };
  return (
    <li>
      <a href={`#${path}`} aria-label={label} title={label} onClick={open}>
        {wine.image && (
          <img
            loading="lazy"
            alt={wine.image.alt}
            src={picture}
            // The names stay in line with those of the other wines.
            style={{ visibility: picture === failedPicture ? 'hidden' : undefined }}
            onError={() => setFailedPicture(picture)}
          />
        )}
        <div className="names">
          <div className="name">{wine.name}</div>
          <div className="producer">{wine.wineFamily}</div>
        </div>
        <div className="price">{winePrice(wine)}</div>
      </a>
    </li>
  );
});

/**
 * The id as key lets a row that survives a filter change keep its element and its note of a failed
 * picture. Ids must therefore be unique within the list.
 */
export const WineListItems = ({ wines, listPath }: { wines: readonly Wine[]; listPath: string }) => (
  <List>
    {wines.map(wine => (
      <WineListItem key={wine.id} wine={wine} listPath={listPath} />
    ))}
  </List>
);
