// It has to come before everything that draws.
import 'react-native-gesture-handler';
import { startApplication } from './startApplication';

startApplication();
