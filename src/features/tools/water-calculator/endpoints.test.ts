/*
 * Sends the water calculation through the real endpoint against prepared server answers, and
 * checks the outcome, the body that was sent and the completion event. Each row may set the credit
 * answer, the calculation answer or both; a row without `answer` is one in which the calculation
 * must not be requested.
 */
import { dispatch } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { waterCalculatorAPI } from './endpoints';

const answers = { humidity: 40, isIndoor: true, potDiameter: 11, temperature: 50 };
const credit = (balance: number, creditType = 'WATER_CALCULATOR') => ({
  body: envelope({ credits: [{ creditType, balance, lastBalanceRefillDate: '' }] }),
});

beforeEach(() => {
  resetPhone();
  makeStore();
});

/**
 * There are two levels of `data`: the outer one is the mutation's outcome, the inner one belongs
 * to the envelope.
 */
const amount = (result: number) => ({ data: { data: { result } } });
const failure = (data: string) => ({ error: { status: 'CUSTOM_ERROR', data } });

it.each([
  { why: 'an amount', answer: { body: envelope({ result: 250.9 }) }, ends: amount(250.9) },
  {
    why: 'an amount without success',
    answer: { body: { ...envelope({ result: 12 }), success: false } },
    ends: amount(12),
  },
  {
    why: 'an answer without an amount',
    answer: { body: envelope({}) },
    ends: { error: { error: 'calculation_error' } },
  },
  { why: 'a broken server', answer: { status: 500 }, ends: failure('no_water_calculation_data') },
  { why: 'an empty balance', credits: credit(0), ends: failure('not_enough_water_calculation_credit') },
  {
    why: 'no balance of its own',
    credits: credit(5, 'IDENTIFY'),
    ends: failure('no_water_calculation_credit_data'),
  },
  { why: 'no balances', credits: { status: 500 }, ends: failure('no_credit_data') },
])('sends the answers and takes $why', async ({ credits = credit(-1), answer, ends }) => {
  // The default balance of -1 lets the calculation through, whereas 0 refuses it.
  const requests = answerWith({ '/user/credit': credits, '/water-calculator': answer ?? {} });
  const outcome = await dispatch(waterCalculatorAPI.endpoints.postWaterCalculator.initiate(answers));

  expect(outcome).toMatchObject(ends);
  const sent = requests.find(({ path }) => path === '/water-calculator');
  // Without a request the left side is undefined, and so is the right side for a row without
  // `answer`. One comparison thus covers both the body and the absence of a request.
  expect(sent && JSON.parse(await sent.body)).toEqual(answer && answers);
  const isCompleted = recorded.some(({ name }) => name === 'wc_process_completed');
  // The event is expected even for the answer without an amount, because it is logged before the
  // answer is parsed.
  expect(isCompleted).toBe(answer !== undefined && answer.status !== 500);
});
