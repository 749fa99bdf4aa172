/*
 * Gathers check-in's epics in one list: loading the document, saving it, boarding passes and
 * security photos.
 */
import { getBoardingPass } from './boardingPass/epics';
import { getOlciData } from './data/epics';
import { fetchSecurityPhoto, setSecurityPhoto } from './photo/epics';
import { checkinSavesEpic } from './saves/epics';

export const checkinEpics = [
  getOlciData,
  checkinSavesEpic,
  getBoardingPass,
  fetchSecurityPhoto,
  setSecurityPhoto,
];
