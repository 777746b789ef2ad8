export { onHardwareBack } from '../hardware-back';
