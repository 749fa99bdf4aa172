/*
 * Shows the widgets' example components on one page, under the theme of one fleet. It keeps no
 * state of its own: the fleet and the page come in as props, and the links in the two bars carry
 * both in the query, so a click loads the gallery anew with the other choice. The examples share
 * one empty store.
 */
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { FLEET_CODE, type FleetCode } from '~/settings';
import { GlobalStyle } from '~/theme/GlobalStyle';
import { styled } from '~/theme/styled';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { theme } from '~/theme/theme';
import { H2, H3, Link } from '~/widgets/typography/Typography';
import { pages } from './pages';

/** The store for widgets that follow links or read a flag. An example that needs state brings its own. */
const emptyStore = createStore(() => ({}));

const Bar = styled('nav')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0.25rem 1rem',
  padding: '0.75rem 1rem',
  borderBottom: `1px solid ${theme.dividerColor}`,
});

const Page = styled('section')({ padding: '0 1rem 2rem', maxWidth: '1200px', margin: '0 auto' });

/** Keeps an example's `position: fixed` elements inside its box. */
const Specimen = styled('div')({ transform: 'translate(0)', marginBottom: '1.5rem' });

/**
 * Puts a space before each capital except a leading one: "DatePicker" becomes "Date Picker", and
 * "QRCode" becomes "Q R Code".
 */
const spaced = (name: string) => name.replace(/(?<!^)(?=[A-Z])/g, ' ');

/**
 * The links in the first bar follow this order.
 */
export const FLEETS: readonly FleetCode[] = ['QEL', 'VOQ', 'JEX'];

interface GalleryProps {
  fleet?: FleetCode;
  /** The name of the only page to show. */
  shown?: string | null;
}

/** Every widget in its states. */
export function Gallery({ fleet = FLEET_CODE, shown = null }: GalleryProps) {
  // Keeps the other choice when one changes: VOQ with the page Button gives
  // "?fleet=VOQ&page=Button". Without a page the parameter is left out, which shows them all.
  const address = (mode: string, page: string | null) => `?fleet=${mode}${page ? `&page=${page}` : ''}`;
  return (
    <ThemeRoot mode={fleet}>
      <GlobalStyle />
      <Bar aria-label="Fleets">
        {FLEETS.map(mode => (
          <Link key={mode} href={address(mode, shown)} bold={mode === fleet}>
            {mode}
          </Link>
        ))}
      </Bar>
      <Bar aria-label="Pages">
        {[null, ...pages.map(page => page.name)].map(name => (
          <Link key={name} href={address(fleet, name)} bold={name === shown}>
            {name ?? 'All'}
          </Link>
        ))}
      </Bar>
      <Provider store={emptyStore}>
        {pages
          .filter(page => !shown || page.name === shown)
          .map(({ name, specimens }) => (
            <Page key={name} aria-label={name}>
              <H2>{spaced(name)}</H2>
              {Object.entries(specimens).map(([title, Component]) => (
                <Specimen key={title} id={`${name}-${title}`}>
                  <H3 color="gray">{spaced(title)}</H3>
                  <Component />
                </Specimen>
              ))}
            </Page>
          ))}
      </Provider>
    </ThemeRoot>
  );
}
