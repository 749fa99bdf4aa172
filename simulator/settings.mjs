import { scriptDigests } from './gateway/script.mjs';

/** The build settings of an app whose servers are the simulator, which may have another host as the cloud. */
export const simulatorSettings = (ship, cloud = ship) => ({
  SHIP_BASE: `http://${ship}`,
  SHIP_SERVER: `http://${ship}`,
  CLOUD_SERVER: `http://${cloud}`,
  WSS_BASE: `ws://${ship}`,
  BARCLAY_SERVER: `http://${cloud}/issuer`,
  HEALTH_QUESTIONNAIRE_URL: `http://${cloud}/questionnaire`,
  PAYMENT_SCRIPT_DIGESTS: scriptDigests(`http://${cloud}`),
});
