export { ToasterService } from '@/core/toasterService';
export { FunctionsService } from './functionsService';
export { LumoraIcon } from './icons/LumoraIcon';
export { KitText as Text } from './text/KitText';
export { Label } from './text/Label';
export { TextService } from './text/textService';
export { basicColor, color, transparentize } from './theme/colorPalette';
export { Toast } from './toaster/Toast';
export { Toaster } from './toaster/Toaster';
