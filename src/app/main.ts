// It has to come before everything that renders.
import 'react-native-gesture-handler';
import { startApplication } from './startApplication';

startApplication();
