export { WaitingComponent } from '@ui/page/waiting.component';
