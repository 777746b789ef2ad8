/** The system's answer to "may the application do this?" */
export interface Permission {
  granted: boolean;
  /** Off once the system shows its own request no more: only its settings can change the answer then. */
  canAskAgain: boolean;
}
