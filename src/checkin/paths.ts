export const CHECKIN_PATH = '/checkin';
export const GUEST_LIST_PATH = `${CHECKIN_PATH}/select`;

/** The route of one guest's step, or of a page below it. */
export const stepPath = (guestIndex: number, step: string) => `${CHECKIN_PATH}/${guestIndex}/${step}`;
