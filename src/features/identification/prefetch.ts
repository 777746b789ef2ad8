import { type Prefetch, prefetch } from '@/core/prefetch';
import { diagnoseAPI } from './diagnose/endpoints';

export const prefetchDiagnoses: Prefetch = () => prefetch(diagnoseAPI.endpoints.getDiagnoses, undefined);
