import { about } from './about';
import { account } from './account';
import { boardingPass } from './boardingPass';
import { brand } from './brand';
import { chat } from './chat';
import { checkIn } from './checkIn';
import { connection } from './connection';
import { crew } from './crew';
import { crewAppreciation } from './crewAppreciation';
import { dining } from './dining';
import { dressCode } from './dressCode';
import { errors } from './errors';
import { excursions } from './excursions';
import { feedback } from './feedback';
import { general } from './general';
import { gifts } from './gifts';
import { home } from './home';
import { inbox } from './inbox';
import { information } from './information';
import { itinerary } from './itinerary';
import { navigation } from './navigation';
import { ordering } from './ordering';
import { payment } from './payment';
import { placeholders } from './placeholders';
import { registration } from './registration';
import { signIn } from './signIn';
import { spa } from './spa';
import { statement } from './statement';
import { travelDocuments } from './travelDocuments';
import { validation } from './validation';
import { voyage } from './voyage';
import { wallet } from './wallet';

/** The texts that all fleets share, by subject. A fleet's own catalogue may override any of them. */
export const commonTexts = [
  about,
  account,
  boardingPass,
  brand,
  chat,
  checkIn,
  connection,
  crew,
  crewAppreciation,
  dining,
  dressCode,
  errors,
  excursions,
  feedback,
  general,
  gifts,
  home,
  inbox,
  information,
  itinerary,
  navigation,
  ordering,
  payment,
  placeholders,
  registration,
  signIn,
  spa,
  statement,
  travelDocuments,
  validation,
  voyage,
  wallet,
] as const;
