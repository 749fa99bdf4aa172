/*
 * Renders small styled elements to an HTML string and checks which CSS a fleet gets. The styles
 * take placeholders from the theme, `ThemeRoot` receives the fleet as `mode`, and the markup must
 * then hold that fleet's plain values. Other checks call `plainValue` directly and need no
 * rendering.
 */
import { renderToString } from 'react-dom/server';
import { expect, test } from 'vitest';
import type { FleetCode } from '~/settings';
import { byFleet, plainValue } from './fleetChoice';
import { keyframes, styled, styleProps } from './styled';
import { ThemeRoot } from './ThemeRoot';
import { theme } from './theme';

const render = (Element: React.ElementType, mode?: FleetCode, props = {}) =>
  renderToString(
    <ThemeRoot mode={mode}>
      <Element {...props} />
    </ThemeRoot>,
  );

const asObject = styled('div')({
  color: theme.primary,
  border: `1px solid ${theme.openingHours.tiles.body.color}`,
  ':hover': { minHeight: `calc(100vh - ${theme.header.height})` },
});
const asTemplate = styled('div')`
  color: ${theme.primary};
  border: 1px solid ${theme.openingHours.tiles.body.color};
  :hover { min-height: calc(100vh - ${theme.header.height}); }
`;

test.each([
  ['an object', asObject],
  ['a template', asTemplate],
])('a style written as %s takes the values of the fleet and drops what the fleet lacks', (_, Element) => {
  const [first, third] = [render(Element, 'QEL'), render(Element, 'JEX')];
  expect(first).toContain('color:#022658;border:1px solid #1D2736;');
  expect(first).toContain('min-height:calc(100vh - 86px);');
  // The closing brace straight after the colour proves that nothing follows it: JEX has no value
  // for the border colour, so the whole `border` declaration is gone.
  expect(third).toContain('color:#112251;}');
  expect(third).toContain('min-height:calc(100vh - 96px);');
  expect(third).not.toMatch(/border|undefined|fleet\(/);
});

test('a fleet choice works inside another, in key frames and outside style sheets', () => {
  const nested = byFleet({ QEL: theme.errorColor, VOQ: 0.5 });
  const blink = keyframes({ from: { color: nested } });
  expect(render(styled('i')({ animation: `${blink} 1s` }), 'QEL')).toContain('from{color:#BB0000;}');
  expect(plainValue(nested, 'VOQ')).toBe('0.5');
  expect(plainValue(nested, 'JEX')).toBeUndefined();
});

test.each(['QEL', 'VOQ', 'JEX'] as const)('no button in %s has its text in the background colour', fleet => {
  // `quantity` has a `color` instead of a `textColor` and no state but `default`, so the loop
  // below could not read it.
  const { quantity: _, ...buttons } = theme.buttons;
  for (const [kind, looks] of Object.entries(buttons)) {
    for (const state of ['default', 'hovered', 'active', 'disabled'] as const) {
      // A colour that the fleet lacks in this state falls back to the one of the default state.
      const [text, background] = (['textColor', 'background'] as const).map(
        part => plainValue(looks[state][part], fleet) ?? plainValue(looks.default[part], fleet),
      );
      expect(text, `${kind} ${state}`).not.toBe(background);
    }
  }
});

test('style-only props are not forwarded to the element, even through a second styled layer', () => {
  const Base = styled(
    'div',
    styleProps('width'),
  )<{ width?: string; $tall?: boolean }>(({ width, $tall }) => ({
    width,
    height: $tall ? '9px' : undefined,
  }));
  // Emotion merges both layers into one element, so the inner style function still receives
  // `$tall` although the outer layer does not forward it.
  const html = render(styled(Base)({ color: 'red' }), 'QEL', { width: '5px', $tall: true, id: 'a' });
  expect(html).toContain('width:5px;height:9px;color:red;');
  // Nothing but `id` and `class` may appear: a leaked `width` would break the match.
  expect(html).toMatch(/<div id="a" class="[^"]+"><\/div>/);
});
