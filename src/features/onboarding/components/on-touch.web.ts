/**
 * After a touch, a browser clicks on whatever lies there by then. Had the button acted on the touch, that would be a
 * button of the next screen, so it acts on the click.
 */
export const onTouch = (act: () => void) => ({ onPress: act });
