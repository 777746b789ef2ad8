import { prefetchOf } from '@/core/prefetch';
import { diagnoseAPI } from './diagnose/endpoints';

export const prefetchDiagnoses = prefetchOf(diagnoseAPI.endpoints.getDiagnoses);
