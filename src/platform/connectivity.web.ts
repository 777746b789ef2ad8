import { useEffect, useState } from 'react';
import { getPhoneAnswers, onPhoneAnswersChange } from './browser/phone-answers';
import type { Connection } from './connectivity-types';

export type * from './connectivity-types';

function readConnection(): Connection {
  const isOnline = navigator.onLine;
  return {
    type: isOnline ? 'wifi' : 'none',
    isConnected: isOnline,
    isInternetReachable: isOnline,
    isConnectionExpensive: false,
    ...getPhoneAnswers().connection,
  };
}

export async function getConnection(): Promise<Connection> {
  return readConnection();
}

/** Reports the connection now and after each change. */
export function onConnectionChange(listener: (connection: Connection) => void): () => void {
  const tell = () => listener(readConnection());
  const stop = onPhoneAnswersChange(tell);
  addEventListener('online', tell);
  addEventListener('offline', tell);
  tell();
  return () => {
    stop();
    removeEventListener('online', tell);
    removeEventListener('offline', tell);
  };
}

export function useConnection(): Connection {
  const [connection, setConnection] = useState(readConnection);
  useEffect(() => onConnectionChange(setConnection), []);
  return connection;
}
