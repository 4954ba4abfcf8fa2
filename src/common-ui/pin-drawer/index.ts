export { holdForMoney } from './Hold';
export { InputPin } from './InputPin';
export { PinDrawer } from './PinDrawer';
export { enterPin, withCheckedPin, withPin } from './withPin';
