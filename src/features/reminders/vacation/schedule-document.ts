/*
 * Builds a complete HTML page as a string, with its styles inside, so it needs no other file. Days
 * become cards, the care of a day becomes labelled blocks, and plants become checkboxes: `toCard`
 * calls `toTask`, and the pieces are joined from the inside out. The order of days, care and
 * plants is that of the input. No days give a page with an empty container.
 */
import { type Dayjs, dayjs } from '@/core/dates';
import { escapeHTML } from '@/core/escape-html';
import { t } from '@/core/translations';
import type { CareTask } from '../constants';
import type { VacationDaySchedule } from '../task-dates';

type Care = VacationDaySchedule['reminders'][number];

/** The care of a vacation as a page to print, on which whoever looks after the plants ticks off what is done. */
export const generateVacationModeScheduleHTML = (days: VacationDaySchedule[]) => `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title>Plant Care Reminders</title>
<style>${styles}</style>
</head>
<body>
<div class="container">
${days.map(toCard).join('\n')}
</div>
</body>
</html>`;

function toCard({ date, reminders }: VacationDaySchedule) {
  const day = dayjs(date);
  return `<div class="card">
<h3>${day.format('MMMM D, YYYY, dddd')}</h3>
${reminders.map((care) => toTask(care, day)).join('\n')}
</div>`;
}

function toTask({ reminder, plantNames }: Care, day: Dayjs) {
  // Names are free text, so they are escaped: `<b>` is printed as typed and doesn't turn into
  // markup.
  const items = plantNames.map((name, index) => {
    // Ties the label to its box, so it must be unique on the page. Day and care set the blocks
    // apart, and the index does so for two plants of the same name: the first plant to water on
    // May 4, 2025 gets `chk-2025-05-04-watering-0`.
    const id = `chk-${day.format('YYYY-MM-DD')}-${reminder}-${index}`;
    return `<li><input type="checkbox" id="${id}"><label for="${id}">${escapeHTML(name)}</label></li>`;
  });
  return `<div class="reminder">
<span class="reminder-label label-${reminder}">${escapeHTML(t(`myGarden:tasks.createTask.reminders.${reminder}`))}</span>
<ul>${items.join('')}</ul>
</div>`;
}

/**
 * The keys end up in the class names that `toTask` writes, `label-watering` for one. The `Record`
 * type demands a colour for each kind of care; 'inherit' takes the text colour of the page.
 */
const labelColors: Record<CareTask, string> = {
  watering: '#277FF0',
  cutting: '#F44A4A',
  misting: '#7F7F7F',
  fertilizing: '#A37844',
  rotating: '#6AAB3B',
  caring: 'inherit',
};
/**
 * Has to stand before `styles`, which reads it as soon as the module loads. The page function
 * above reads `styles` when it is called, so it may come first.
 */
const labelStyles = Object.entries(labelColors)
  .map(([care, color]) => `.label-${care} { color: ${color}; }`)
  .join('\n');

/**
 * Two cards fit in a row: twice 50% - 32px plus the gap of 16px leaves 48px free. `space-evenly`
 * splits that into three parts of 16px, so a left margin of 16px lines up a last odd card with the
 * first column.
 */
const styles = `
@page { size: A4; margin: 20mm; }
* { box-sizing: border-box; -webkit-print-color-adjust: exact; print-color-adjust: exact; }
body { display: flex; flex-direction: column; align-items: center; min-height: 100vh; margin: 0; padding: 24px 24px 0; color: #1C2B22; font-family: Inter, Roboto, sans-serif; }
.container { display: flex; flex-wrap: wrap; justify-content: space-evenly; align-items: flex-start; gap: 16px; width: 100%; max-width: 1200px; }
.card { flex: none; width: calc(50% - 32px); padding: 16px; border: 1px solid #eee; border-radius: 8px; }
/* A day without a neighbour stands below the others, not between them. */
.card:last-child:nth-child(odd) { margin: 0 auto 0 16px; }
h3 { margin: -16px -16px 16px; padding: 10px 16px; border-radius: 7px 7px 0 0; background: #E9F6EE; color: #0B5F3D; font-size: 16px; }
.reminder { display: flex; align-items: flex-start; margin-bottom: 16px; }
.reminder:last-child { margin-bottom: 0; }
/* Small enough for the longest word in any language. */
.reminder-label { flex: none; width: 100px; margin-top: 4px; font-size: 12px; line-height: 19px; font-weight: bold; overflow-wrap: break-word; }
${labelStyles}
ul { min-width: 0; margin: 4px 0 0; padding: 0; list-style: none; }
li { display: flex; align-items: center; }
li + li { margin-top: 4px; }
input { flex: none; width: 16px; height: 16px; margin: 0 8px 0 0; accent-color: #0B9055; }
label { min-width: 0; overflow-wrap: break-word; }
@media print {
  body { width: 210mm; height: 297mm; margin: 0; padding: 0; }
  .container { width: 100%; max-width: none; margin: 0; }
  .card { break-inside: avoid; }
}
`;
