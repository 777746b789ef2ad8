export const isAndroid: boolean = true;
export const isiOS: boolean = false;
