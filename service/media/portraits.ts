/**
 * Describes drawn profile pictures as plain data: colours, a hair shape and two optional extras
 * for each person. Nothing is drawn here; code that needs a portrait looks it up in the map by a
 * first name in lower case. The match is exact, so a capital letter finds nothing, and a missing
 * name gives undefined.
 */
export interface Portrait {
  skin: string;
  hair: string;
  /**
   * A closed list, so a new cut has to be added here before an entry can use it. Even a bald
   * portrait must give a hair colour.
   */
  cut: 'long' | 'bob' | 'bun' | 'short' | 'curls' | 'bald';
  shirt: string;
  backdrop: string;
  /**
   * Left out when it does not apply, so a missing value means no.
   */
  beard?: boolean;
  glasses?: boolean;
}

/** The people who have a profile picture from the start, by first name; the others show their initials. */
export const portraits = new Map<string, Portrait>([
  ['hannah', { skin: '#f2c6a5', hair: '#7a4526', cut: 'long', shirt: '#2f7f8f', backdrop: '#f7d9a8' }],
  [
    'oliver',
    { skin: '#eab992', hair: '#4a3020', cut: 'short', shirt: '#35507a', backdrop: '#b9dcc4', beard: true },
  ],
  [
    'ruth',
    { skin: '#f3cdb4', hair: '#d9d9de', cut: 'bun', shirt: '#a8487a', backdrop: '#9fbfd8', glasses: true },
  ],
  ['priya', { skin: '#b97d55', hair: '#1f1a1f', cut: 'long', shirt: '#e0a030', backdrop: '#e9b7b7' }],
  ['katrin', { skin: '#f6d3bb', hair: '#d8ab5c', cut: 'bob', shirt: '#4c7a55', backdrop: '#b4c6ea' }],
  ['elena', { skin: '#c98f68', hair: '#33211c', cut: 'bob', shirt: '#c8553d', backdrop: '#bfe0dc' }],
  ['sam', { skin: '#b57a54', hair: '#241a16', cut: 'curls', shirt: '#e8e2d4', backdrop: '#f0b880' }],
  [
    'george',
    {
      skin: '#a9714c',
      hair: '#cfcfd2',
      cut: 'bald',
      shirt: '#5b6b4a',
      backdrop: '#d9cdea',
      beard: true,
      glasses: true,
    },
  ],
  ['edith', { skin: '#d7a37e', hair: '#bfc0c6', cut: 'curls', shirt: '#6a5a9c', backdrop: '#f3e3b5' }],
  ['clara', { skin: '#f7d5c0', hair: '#b5502a', cut: 'bun', shirt: '#27476b', backdrop: '#cfe5b8' }],
  ['rosa', { skin: '#e6b08c', hair: '#5a3a2a', cut: 'bun', shirt: '#3f6f9a', backdrop: '#f4cdb8' }],
  [
    'arthur',
    { skin: '#efc2a6', hair: '#ececee', cut: 'short', shirt: '#8a3b32', backdrop: '#8fb8b4', glasses: true },
  ],
]);
