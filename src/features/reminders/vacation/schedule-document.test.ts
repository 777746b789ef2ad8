/*
 * Compares the generated page's body with exact markup, for a day with tasks and for no days at
 * all.
 */
import { generateVacationModeScheduleHTML } from './schedule-document';

/**
 * Leaves out the head, so that a change of styles doesn't break the tests, and the line breaks
 * between the template's parts.
 */
const body = (html: string) => html.slice(html.indexOf('<body>')).replace(/\n/g, '');

// Months count from 0, so `new Date(2025, 4, 4)` is May 4. The second name holds all five
// characters that have to be escaped, and cutting without plants still gets its label, above an
// empty list.
it('lists what each day needs, with a box of its own for each plant', () => {
  const html = generateVacationModeScheduleHTML([
    {
      date: new Date(2025, 4, 4),
      reminders: [
        { reminder: 'watering', plantNames: ['Fern', '<b>"Tom" & Jerry\'s</b>'] },
        { reminder: 'cutting', plantNames: [] },
      ],
    },
  ]);
  const item = (index: number, name: string) => {
    const id = `chk-2025-05-04-watering-${index}`;
    return `<li><input type="checkbox" id="${id}"><label for="${id}">${name}</label></li>`;
  };
  expect(body(html)).toBe(
    '<body><div class="container"><div class="card"><h3>May 4, 2025, Sunday</h3>' +
      '<div class="reminder"><span class="reminder-label label-watering">Watering</span>' +
      `<ul>${item(0, 'Fern')}${item(1, '&lt;b&gt;&quot;Tom&quot; &amp; Jerry&#39;s&lt;/b&gt;')}</ul></div>` +
      '<div class="reminder"><span class="reminder-label label-cutting">Cutting</span><ul></ul></div>' +
      '</div></div></body></html>',
  );
});

it('is a whole document when nothing is due', () => {
  expect(body(generateVacationModeScheduleHTML([]))).toBe(
    '<body><div class="container"></div></body></html>',
  );
});
