/*
 * Gives ten filled drawings one look through a single factory, so a change to size, colour or
 * opacity there reaches all of them. The exports are what `quick-info.tsx` puts in its table of
 * kinds, which lets a drawing be swapped here without touching that table.
 */
import ArrowsOut from '@phosphor-icons/core/fill/arrows-out-fill.svg';
import Basket from '@phosphor-icons/core/fill/basket-fill.svg';
import Calendar from '@phosphor-icons/core/fill/calendar-dots-fill.svg';
import Drop from '@phosphor-icons/core/fill/drop-fill.svg';
import Flask from '@phosphor-icons/core/fill/flask-fill.svg';
import Plant from '@phosphor-icons/core/fill/plant-fill.svg';
import Ruler from '@phosphor-icons/core/fill/ruler-fill.svg';
import Shovel from '@phosphor-icons/core/fill/shovel-fill.svg';
import Snowflake from '@phosphor-icons/core/fill/snowflake-fill.svg';
import SunDrawing from '@phosphor-icons/core/fill/sun-fill.svg';
import type { ComponentType } from 'react';
import { createIcon } from '@/design-system/icons/create-icon';
import type { SvgProps } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

/**
 * Call this at module level only. Called during a render, it would make a new component type each
 * time, and React would remount the icon.
 */
const createQuickInfoIcon = (Drawing: ComponentType<SvgProps>) =>
  createIcon(Drawing, {
    width: 30,
    height: 30,
    color: colorTokens.foreground.highEmphasis,
    fillOpacity: 0.72,
  });

export const Depth = createQuickInfoIcon(Shovel);
export const Frost = createQuickInfoIcon(Snowflake);
export const Germination = createQuickInfoIcon(Plant);
export const Harvest = createQuickInfoIcon(Basket);
export const MatureHeight = createQuickInfoIcon(Ruler);
export const Season = createQuickInfoIcon(Calendar);
export const SoilPh = createQuickInfoIcon(Flask);
/**
 * Serves the `spacing` kind, although the name doesn't say so.
 */
export const Square = createQuickInfoIcon(ArrowsOut);
/**
 * The import is called `SunDrawing` because `Sun` is taken by this export.
 */
export const Sun = createQuickInfoIcon(SunDrawing);
export const Water = createQuickInfoIcon(Drop);
