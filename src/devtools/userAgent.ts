import Bowser from 'bowser';

/** Describes the device from its user agent. What the user agent does not name is an empty string. */
export const detectDevice = ({
  userAgent,
  maxTouchPoints,
}: Pick<Navigator, 'userAgent' | 'maxTouchPoints'> = navigator) => {
  const { browser, os, platform } = Bowser.parse(userAgent);
  // Since version 13, an iPad sends the user agent of a Mac.
  const isDesktopIPad = os.name === 'macOS' && maxTouchPoints > 1;
  const isIOS = os.name === 'iOS' || isDesktopIPad;
  const isIOS13 = isDesktopIPad || (isIOS && Number.parseInt(os.version ?? '', 10) >= 13);
  const deviceType = isDesktopIPad ? 'tablet' : (platform.type ?? '');
  const isTablet = deviceType === 'tablet';
  const isMobile = isTablet || deviceType === 'mobile';
  const fullBrowserVersion = browser.version ?? '';

  return {
    osName: os.name ?? '',
    osVersion: os.version ?? '',
    browserName: browser.name ?? '',
    browserVersion: fullBrowserVersion.replace(/\..*/, ''),
    fullBrowserVersion,
    deviceType,
    mobileVendor: (isMobile && platform.vendor) || '',
    mobileModel: (isMobile && platform.model) || '',
    ecosystem: {
      isAndroid: os.name === 'Android',
      isIOS,
      isIOS13,
      isIPad13: isIOS13 && isTablet,
      isIPhone13: isIOS13 && platform.model === 'iPhone',
      isMacOs: os.name === 'macOS' && !isDesktopIPad,
      isMobile,
      isTablet,
    },
  };
};
