import type { NativeSettingsKey } from '~/core/constants/nativeSettings';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import type { ContentLink } from '~/state/types/content';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';

/** Follows the link of a content page: to the phone's settings, to a route or to a web address. */
export const useContentLink = () => {
  const openLink = useLinkHandler();
  return ({ type, url, action }: ContentLink) => {
    if (type === 'action') openNativeSettings(action as NativeSettingsKey);
    else if (type) openLink(url);
  };
};
