import { useEffect, useState } from 'react';
import type { Connection } from '../connectivity';
import { onPhoneChange, phone } from './phone';

export type { Connection };

export const getConnection = async (): Promise<Connection> => phone.connection;

export function onConnectionChange(listener: (connection: Connection) => void): () => void {
  listener(phone.connection);
  return onPhoneChange(() => listener(phone.connection));
}

export function useConnection(): Connection {
  const [connection, setConnection] = useState(phone.connection);
  useEffect(() => onConnectionChange(setConnection), []);
  return connection;
}
