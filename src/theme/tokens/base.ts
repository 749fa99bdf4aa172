/** Style values that all fleets share. */
export const baseTokens = {
  /** In ascending order: consumers derive ranges from neighbours. */
  breakpoints: {
    mobileS: '320px',
    mobileM: '375px',
    mobileL: '425px',
    tablet: '768px',
    laptop: '1024px',
    laptopL: '1440px',
    desktop: '2560px',
  },
  systemColors: {
    lightGreen: '#EDF7ED',
    green: '#1E4620',
    successGreen: '#22A43D',
    lightRed: '#FDEDED',
    red: '#BB0000',
    focusBlue: '#1979FF',
    white: '#FFFFFF',
    darkGray: '#333333',
    transparent: 'transparent',
    warning: '#E46C24',
    /** The warning colour for text. */
    darkWarning: '#B34A0A',
    lightWarning: '#fff4ee',
  },
  fonts: {
    weights: { regular: '400', bold: '700', semiBold: '600' },
    transforms: { titlecase: 'capitalize', uppercase: 'uppercase', none: 'none' },
  },
  shadows: {
    textShadow: '2px 2px 2px rgba(0, 0, 0, 0.75)',
    boxShadowBottom: '0 1px 2px 0 rgba(0, 0, 0, 0.4)',
    boxShadowTop: '0 -1px 2px 0 rgba(0, 0, 0, 0.5)',
    /** A whole declaration, to be spread into a style. */
    boxShadow: {
      boxShadow: '0px 3px 4px 0px rgba(51, 51, 51, 0.08), 0px -1px 4px 0px rgba(51, 51, 51, 0.08)',
    },
  },
};
