import { getBoardingPass } from './boardingPass/epics';

export const checkinEpics = [getBoardingPass];
