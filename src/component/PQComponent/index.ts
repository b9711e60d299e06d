export { Button } from './Button';
export { StatusBar, StatusBarHeight } from './StatusBar';
export { Toast } from './Toast';
