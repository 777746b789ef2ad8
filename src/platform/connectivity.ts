import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import { useEffect, useState } from 'react';
import type { Connection } from './connectivity-types';

export type * from './connectivity-types';

const UNKNOWN: Connection = {
  type: 'unknown',
  isConnected: null,
  isInternetReachable: null,
  isConnectionExpensive: null,
};

const toConnection = ({ type, isConnected, isInternetReachable, details }: NetInfoState): Connection => ({
  type,
  isConnected,
  isInternetReachable,
  isConnectionExpensive: details?.isConnectionExpensive ?? null,
});

export async function getConnection(): Promise<Connection> {
  return toConnection(await fetch());
}

/** Reports the connection now and after each change. */
export function onConnectionChange(listener: (connection: Connection) => void): () => void {
  return addEventListener((state) => listener(toConnection(state)));
}

export function useConnection(): Connection {
  const [connection, setConnection] = useState(UNKNOWN);
  useEffect(() => onConnectionChange(setConnection), []);
  return connection;
}
