/**
 * Holds the texts of the inbox, where unreadMessages uses count twice, once as the number and once
 * to choose the noun, so 1 gives "1 unread message" and 3 gives "3 unread messages".
 */
export const inbox = {
  inbox: 'inbox',
  inboxMessage: 'inbox message',
  unreadMessages: '{count} unread {count, plural, one {message} other {messages}}',
  emptyInbox: 'Your inbox is empty',
  checkBackLater: 'check back later!',
  pushNotificationsDisabled: 'Push Notifications are Disabled',
  enableNotifications:
    "Enable notifications in your device's settings to be alerted as soon as you receive a new message.",
  goToSettings: 'Go to Settings',
  medaliaSurveyButton: 'Survey',
  medalliaInboxMessage: 'Please spend a moment to rate your experience on { title } today.',
  inboxAnnouncement: 'announcement',
  inboxInvitation: 'invitation',
  inboxOffer: 'offer',
  inboxReminder: 'reminder',
  inboxShipnotice: 'ship notice',
  inboxGift: 'positive surprise',
};
