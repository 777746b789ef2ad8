export function addDeveloperMenuItem(_title: string, _onPress: () => void): void {}
