/** Fields are null while the system has no answer yet. */
export interface Connection {
  type: string;
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isConnectionExpensive: boolean | null;
}
