import { beginProcess, takeAwayToSorted } from './runtime';
import { standIns } from './standIns';

for (const [name, load] of Object.entries(standIns)) jest.doMock(name, load);
takeAwayToSorted();
beginProcess();
