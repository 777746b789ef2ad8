/** A browser has developer tools of its own. */
export function addDeveloperMenuItem(_title: string, _onPress: () => void): void {}
