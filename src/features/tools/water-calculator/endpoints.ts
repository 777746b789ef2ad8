/*
 * Adds the water calculation to the shared API. A call first checks the user's credit, then posts
 * the answers, then parses what comes back. A failure at any of these stages is returned as an
 * error with its own code, not thrown, so a caller reads it from the mutation's result.
 */
import { logEvent } from '@/analytics/log-event';
import { api } from '@/core/api';
import { Credit } from '@/core/identity/credit';
import { customQueryError } from '@/core/query-errors';
import { checkCredit } from '../check-credit';
import { WaterCalculatorErrorCodes } from './constants';
import { type PostWaterCalculatorResponse, PostWaterCalculatorResponseScheme } from './schemas';
import type { CalculationInfo } from './slice';

/**
 * Built once and handed to checkCredit, which returns one of them if the calculation may not go
 * ahead.
 */
const refusals = {
  unknown: customQueryError('No credit data has been found', WaterCalculatorErrorCodes.NO_CREDIT_DATA),
  missing: customQueryError(
    'No water calculation data has been found',
    WaterCalculatorErrorCodes.NO_WATER_CALCULATION_CREDIT_DATA,
  ),
  usedUp: customQueryError(
    'Not enough water calculation balance',
    WaterCalculatorErrorCodes.NOT_ENOUGH_WATER_CALCULATION_CREDIT,
  ),
};

export const waterCalculatorAPI = api.injectEndpoints({
  endpoints: (build) => ({
    postWaterCalculator: build.mutation<
      PostWaterCalculatorResponse,
      Required<Omit<CalculationInfo, 'isMetric'>>
    >({
      async queryFn({ humidity, isIndoor, potDiameter, temperature }, _api, _options, request) {
        logEvent('wc_process_requested');
        try {
          // Must be awaited before the request, so that a refused calculation is not sent to the
          // server.
          const refusal = await checkCredit(Credit.WATER_CALCULATOR, refusals);
          if (refusal) return { error: refusal };

          const answer = await request({
            url: '/water-calculator',
            method: 'POST',
            body: { humidity, isIndoor, potDiameter, temperature },
          });
          // A failed request has no data either, so a status of 500 ends here, and its own error
          // is replaced by this one.
          if (!answer.data) {
            return {
              error: customQueryError(
                'No water calculation result data has been found',
                WaterCalculatorErrorCodes.NO_WATER_CALCULATION_DATA,
              ),
            };
          }
          logEvent('wc_process_completed');
          // An envelope without a numeric `result` makes parse throw, which leads to the catch
          // below and so to 'calculation_error'.
          return { data: PostWaterCalculatorResponseScheme.parse(answer.data) };
        } catch (error) {
          return { error: customQueryError(WaterCalculatorErrorCodes.CALCULATION_ERROR, error) };
        }
      },
      extraOptions: { onlyAsks: true },
      invalidatesTags: ['Credits'],
    }),
  }),
});

export const { usePostWaterCalculatorMutation } = waterCalculatorAPI;
