/**
 * Texts for the update notice, the loyalty level on the keycard and the store banner; `{level}` is
 * filled in on formatting.
 */
export const brand = {
  newVersion: 'New Version Available',
  updateApp: 'There are new features available. Please update to use this App.',
  updateNow: 'Update Now',
  keycardLoyaltyLevel: 'loyalty level - {level}',
  smartBannerAuthor: 'Qelmara Group',
  smartBannerButtonText: 'View',
  smartBannerStorePrice: 'Free',
  smartBannerStoreText: 'Try our new mobile experience!',
};
