/** Japanese, Chinese and Korean have words of a single letter. */
const WORD_LETTER = /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7a3]/;

/** Whether a text says enough to name a thing, or to search by: one or two letters match half the catalogue. */
export const isLongEnough = (text: string) => text.length > 2 || WORD_LETTER.test(text);
