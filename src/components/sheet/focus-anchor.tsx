/** A phone has no keyboard focus to lead into a sheet. */
export const FocusAnchor = () => null;
