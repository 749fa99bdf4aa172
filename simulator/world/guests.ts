/** Everyone the cruise line knows, with or without an account in the app. */
export interface Guest {
  /** The guest's id on the ship, which is the principal of their account. */
  userID: string;
  title: string;
  firstName: string;
  lastName: string;
  gender: 'F' | 'M';
  birthDate: string;
  email: string;
  countryCode: string;
  postalCode: string;
  corvelId: string;
  glacenId: string;
  loyaltyLevel: string;
  /** The barcode on the stateroom keycard. */
  resBoardCC: string;
}

/** The guests' loyalty levels use QEL's names. VOQ has its own names, and JEX has no levels. */
const VOQ_LEVELS: Readonly<Record<string, string>> = {
  ONE_STAR_CORVEL: 'CLUB',
  TWO_STAR_CORVEL: 'SILVER',
  FOUR_STAR_CORVEL: 'PLATINUM',
  OBERANS_CLUB: 'DIAMONDELITE',
};

const levelInFleet = (level: string) => {
  // The stand-in phone imports this file too, and a browser has no `process`.
  const fleet = globalThis.process?.env.FLEET_CODE;
  if (fleet === 'JEX') return '';
  return fleet === 'VOQ' ? (VOQ_LEVELS[level] ?? '') : level;
};

const guest = (
  userID: string,
  title: string,
  firstName: string,
  lastName: string,
  gender: Guest['gender'],
  birthDate: string,
  loyaltyLevel = 'ONE_STAR_CORVEL',
): Guest => ({
  userID,
  title,
  firstName,
  lastName,
  gender,
  birthDate,
  email: `${firstName.toLowerCase()}@example.com`,
  countryCode: 'US',
  postalCode: '98101',
  corvelId: `55000${userID}`,
  glacenId: `900000000${userID}`,
  loyaltyLevel: levelInFleet(loyaltyLevel),
  resBoardCC: `70420${userID}0`,
});

export const createGuests = () => ({
  ann: guest('1001', 'Mrs', 'Ann', 'Lee', 'F', '1970-03-05', 'FOUR_STAR_CORVEL'),
  ben: guest('1002', 'Mr', 'Ben', 'Lee', 'M', '1968-11-21', 'TWO_STAR_CORVEL'),
  dora: guest('1003', 'Ms', 'Dora', 'Meyer', 'F', '1985-07-14', 'OBERANS_CLUB'),
  emil: guest('1004', 'Mr', 'Emil', 'Meyer', 'M', '1983-02-02'),
  carl: guest('1005', 'Mr', 'Carl', 'Novak', 'M', '1990-01-30'),
  greta: {
    ...guest('1022', 'Ms', 'Greta', 'Sommer', 'F', '1978-04-18'),
    countryCode: 'DE',
    postalCode: '20095',
  },
  nora: guest('1015', 'Ms', 'Nora', 'Novak', 'F', '1991-09-09'),
  pia: guest('1016', 'Miss', 'Pia', 'Novak', 'F', `${new Date().getFullYear() - 9}-04-12`),
  faye: guest('1031', 'Mrs', 'Faye', 'Arden', 'F', '1981-04-18', 'TWO_STAR_CORVEL'),
  gil: guest('1032', 'Mr', 'Gil', 'Arden', 'M', '1979-10-02'),
  hope: guest('1033', 'Miss', 'Hope', 'Arden', 'F', `${new Date().getFullYear() - 10}-01-01`),
  ines: guest('1034', 'Ms', 'Ines', 'Duarte', 'F', '1956-06-27'),
});

export type Guests = ReturnType<typeof createGuests>;
