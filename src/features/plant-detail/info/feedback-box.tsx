/** Asks whether an identification was right. */
export function FeedbackBox() {
  return null;
}
