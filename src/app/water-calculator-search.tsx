export { WaterCalculatorSearch as default } from '@/features/tools';
