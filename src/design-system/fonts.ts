/** Phones have the faces built in (see the font plugin in `app.config.ts`). */
export function registerFonts() {}
