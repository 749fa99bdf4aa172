import type { Message } from '~/messages/types';

export interface ModalSwitch {
  isOpen: boolean;
}

/** What the guest chose to give to the crew, as the server knows it. */
export interface CrewAppreciationSelection {
  selectionMade?: boolean;
  euResident?: boolean;
  numberDaysOnShip?: number;
}

export interface CrewAppreciationReminder extends ModalSwitch {
  data: CrewAppreciationSelection;
  /** The ship's time at which the reminder first showed, as an ISO string. */
  lastTimeLaunched: string | null;
}

export interface ModalsState {
  /** `lastAlertDate` has the form "yyyyMMdd". */
  appUpdate: { lastAlertDate: string | null; displayAlert: boolean };
  crewAppreciation: ModalSwitch & { reminder: CrewAppreciationReminder };
  barclays: ModalSwitch;
  drawerModal: ModalSwitch;
  homePortInfo: ModalSwitch;
  itineraryPortInfo: ModalSwitch;
  olci: ModalSwitch & { error: { message?: Partial<Message> } };
  venueHours: ModalSwitch;
  wifi: ModalSwitch;
}
