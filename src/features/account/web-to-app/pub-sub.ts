/** What each topic tells. */
type Messages = {
  /** The user has answered the clipboard popup. Without the system's paste control the text is still to be read. */
  'w2a-clipboard-ready': { content: string | null; isPasteButtonAvailable: boolean };
};
export type ClipboardReady = Messages['w2a-clipboard-ready'];
type Topic = keyof Messages;
type Subscriber = (payload: Messages[Topic]) => void;

const subscribers = new Map<Topic, Set<Subscriber>>();

/** Lets a screen answer code that has no screen. */
export const PubSubService = {
  publish({ topic, payload }: { topic: Topic; payload: Messages[Topic] }) {
    for (const tell of [...(subscribers.get(topic) ?? [])]) tell(payload);
  },

  subscribe(topic: Topic, callback: Subscriber) {
    subscribers.set(topic, (subscribers.get(topic) ?? new Set()).add(callback));
    return () => void subscribers.get(topic)?.delete(callback);
  },
};
