import createCache, { type StylisPlugin } from '@emotion/cache';
import { CacheProvider } from '@emotion/react';
import { createTheme, useTheme } from '@mui/material/styles';
// The provider of `@mui/material` would add the code for CSS variables and colour schemes to the start.
import { ThemeProvider } from '@mui/system';
import { type ReactNode, useMemo } from 'react';
import { prefixer } from 'stylis';
import { FLEET_CODE, type FleetCode } from '~/settings';
import { resolveFleetChoices } from './fleetChoice';
import './fonts.css';

declare module '@mui/material/styles' {
  interface Theme {
    mode: FleetCode;
  }
  interface ThemeOptions {
    mode?: FleetCode;
  }
}

const fleetChoices =
  (fleet: FleetCode): StylisPlugin =>
  element => {
    if (element.type === 'decl') element.value = resolveFleetChoices(element.value, fleet) ?? '';
  };

interface ThemeRootProps {
  /** The fleet whose look is shown. */
  mode?: FleetCode;
  children: ReactNode;
}

/** Wraps the whole screen tree, once. */
export function ThemeRoot({ mode = FLEET_CODE, children }: ThemeRootProps) {
  const cache = useMemo(
    () => createCache({ key: mode.toLowerCase(), stylisPlugins: [fleetChoices(mode), prefixer] }),
    [mode],
  );
  const muiTheme = useMemo(
    () => createTheme({ mode, typography: { fontFamily: 'inherit, sans-serif, system-ui' } }),
    [mode],
  );
  return (
    <CacheProvider value={cache}>
      <ThemeProvider theme={muiTheme}>{children}</ThemeProvider>
    </CacheProvider>
  );
}

/** Returns the fleet, for the few widgets whose content differs by fleet. Colours and sizes come from `theme`. */
export const useThemeMode = () => useTheme().mode;
