export { Lightmeter as default } from '@/features/tools';
