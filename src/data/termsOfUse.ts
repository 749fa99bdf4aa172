/*
 * Builds the paragraphs of the terms of use as an ordered list, with the fleet's names filled in
 * once, when the module loads. The position in the array is what numbers a paragraph, so inserting
 * or moving one renumbers those after it. The first has to stay the one about the governing
 * documents, because it mentions the privacy policy whose link the screen places behind it.
 */
import { fleet } from './fleet';

/**
 * `lineName` stands in the first, second, sixth, eighth and eleventh paragraphs, `siteName` only
 * in the first. Those five are template literals; the others are plain strings, in which a `${…}`
 * would show up literally. Both values are read at load, so the texts do not follow a later change
 * of `fleet`. Each entry is a single paragraph without markup, and the wording has to make sense
 * for every fleet, with the line's name as the only difference.
 */
const { lineName, siteName } = fleet;

/** The app's terms of use, one numbered paragraph each; the screen puts the privacy link after the first. */
export const TERMS_OF_USE: readonly string[] = [
  `Your use of this app is governed by this agreement, by the terms and conditions of the ${lineName} web site, by the ${lineName} privacy policy and by your cruise contract. If they differ about your cruise, the cruise contract applies. You can read all of them at ${siteName}. Please visit the site before you use the app.`,
  `The app and everything in it belong to ${lineName} or its licensors. You may use it for yourself, for planning and enjoying your cruise. You may not copy, change, sell or rent it, take it apart, try to get around its security, or use it for any business. The app is free of charge and has no cash value.`,
  'You must be at least 13 years old to register and to use the app.',
  "On board, the app uses the ship's network. Features of the app need no internet plan; other sites and apps may, and your phone company may charge you for data and roaming. By using the app you agree to location services. They can show where your device is on the ship, also to the people that you have added to your own contacts. You can turn location services off in your device's settings.",
  'Be considerate of others. Do not send anything that is unlawful, threatening, insulting, indecent or misleading, or that belongs to someone else. Do not post personal data such as passport, card or telephone numbers, addresses or passwords, neither your own nor those of others.',
  `If ${lineName} suspects that you misuse the app or break this agreement, it may end your access at any time and without notice.`,
  'We do not guarantee how fast or how well the app works. It depends on the network, on your device and on satellite connections, and may be slow, interrupted or unavailable at times.',
  `Your data is encrypted when the app sends it. ${lineName} uses it as the privacy policy describes.`,
  'By allowing notifications you agree to receive messages about your cruise and promotional messages from us. You can change this at any time in the notification settings of your device.',
  'Registering, or agreeing to receive messages, does not guarantee that you will receive any particular message or offer.',
  `The app is provided as it is. As far as the law allows, ${lineName} and its affiliates are not liable for indirect or consequential loss, nor for loss of data, that comes from using the app or from not being able to use it. Their aggregate liability for all claims that concern the app is limited to 100 US dollars. Nothing in this agreement limits rights that the law does not allow to be limited.`,
  'We may upgrade, change or withdraw the app or parts of it at any time. These terms also apply to every upgrade and change, unless other terms come with it. By continuing to use the app you accept the terms as they then stand.',
];
