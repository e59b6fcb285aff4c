import { buildValue } from './buildConfig';
import { isIOS } from './os';

/** Without its project file a build has none of Firebase's native code, and loading one of its packages throws. */
export const hasFirebase = () => !!buildValue(isIOS ? 'FIREBASE_IOS_FILE' : 'FIREBASE_ANDROID_FILE');
