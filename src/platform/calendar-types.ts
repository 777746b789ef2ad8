/**
 * The calendar shapes that the phone and the browser implementation both use, so that callers can
 * describe a new calendar or event without knowing which one creates it.
 */
export interface CalendarSource {
  /**
   * On iOS, `createCalendar` passes on only this id; Android gets the whole source.
   */
  id?: string;
  name: string;
  type: string;
  isLocalAccount?: boolean;
}

export interface DeviceCalendar {
  id: string;
  title: string;
  name?: string | null;
  source: CalendarSource;
}

export interface NewCalendar {
  title: string;
  name: string;
  ownerAccount: string;
  color: string;
  source: CalendarSource;
}

export interface NewCalendarEvent {
  title: string;
  notes: string;
  startDate: Date;
  endDate: Date;
  recurrence: { frequency: 'daily' | 'weekly' | 'monthly'; interval: number };
  /** Minutes from the start; before it when negative. */
  alarmOffset: number;
}
