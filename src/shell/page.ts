/** Phones have the faces built in (see the font plugin in `app.config.ts`) and no page around the application. */
export function preparePage() {}
