/** Sizes are fixed when their module loads, so each window needs modules of its own. */
function on(width: number, height: number, density: number) {
  // Order matters: the registry is emptied, the fresh `react-native` is mocked, and only then is
  // `size-rule` required, because it reads the density as it loads.
  jest.resetModules();
  const { Dimensions, PixelRatio } = require('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: density, fontScale: 1 });
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  const { normalize } = require('./size-rule') as typeof import('./size-rule');
  return { normalize, ...(require('./index') as typeof import('./index')) };
}

it('leaves design sizes as they are on the reference screen', () => {
  const { normalize, normalizedSizes, spacingPrimitives, fonts } = on(393, 852, 3);
  expect(normalize(17)).toBe(17);
  expect(normalizedSizes).toEqual(spacingPrimitives);
  expect(fonts.body2).toEqual({ fontSize: 18, lineHeight: 27 });
});

it('snaps to pixels first, then to whole units, halves upwards', () => {
  const small = on(360, 800, 3);
  // 16 × 360/393 is 14.66, or 44 pixels at density 3, which is 14.67 units and so 15; 20 × 800/852
  // is 18.78, or 56 pixels, 18.67 units and so 19.
  expect([small.normalize(16), small.normalize(20, 'height')]).toEqual([15, 19]);
  expect([small.fonts.body2.fontSize, small.normalizedSizes.size15]).toEqual([16, 56]);

  const large = on(412, 915, 2.625);
  expect([large.normalize(28), large.normalize(42), large.normalize(60, 'height')]).toEqual([29, 44, 64]);

  const { normalize } = on(393, 852, 2);
  // At density 2 both are whole pixel counts, 81 and -81; `Math.round` then takes a half towards
  // positive infinity.
  expect([normalize(40.5), normalize(-40.5)]).toEqual([41, -40]);
});

it('writes a palette colour with an opacity', () => {
  const { rgba, colorTokens } = on(393, 852, 3);
  expect(rgba('white', 0)).toBe('rgba(255,255,255,0)');
  expect(rgba('azureRadiance700', 0.36)).toBe('rgba(0,122,255,0.36)');
  expect(colorTokens.componentColors.buttons.tertiaryButton.bg).toBe('rgba(249,210,46,0.08)');
});
