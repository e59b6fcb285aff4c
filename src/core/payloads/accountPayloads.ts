export interface AccountPayloads {
  UPDATE_NETWORK_STATUS: boolean;
  UPDATE_HEARTBEAT_DISCONNECT: { heartbeat: boolean; connected: boolean };
}
