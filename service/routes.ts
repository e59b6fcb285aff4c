import { accountRoutes } from './account/accountRoutes';
import { avatarRoutes } from './account/avatarRoutes';
import { signInRoutes } from './account/signInRoutes';
import { feedRoutes } from './activity/feedRoutes';
import { albumRoutes } from './albums/albumRoutes';
import { castRoutes } from './casting/castRoutes';
import { musicRoutes } from './casting/musicFiles';
import { cardRoutes } from './contentCards/cardRoutes';
import { senderRoutes } from './emailSenders/senderRoutes';
import { eventRoutes } from './events/eventRoutes';
import { guestRoutes } from './events/guestRoutes';
import { frameSpecRoutes } from './frameSpecs/frameSpecRoutes';
import { frameRoutes } from './frames/frameRoutes';
import { conversationRoutes } from './friends/conversationRoutes';
import { friendRoutes } from './friends/friendRoutes';
import { giftRoutes } from './gifts/giftRoutes';
import { greetingRoutes } from './gifts/greetingRoutes';
import type { Route } from './http/routes';
import { mediaRoutes } from './media/mediaRoutes';
import { frameMemberRoutes } from './members/frameMemberRoutes';
import { playlistMemberRoutes } from './members/playlistMemberRoutes';
import { graphqlRoutes } from './notifications/graphqlRoutes';
import { pageRoutes } from './pages/pageRoutes';
import { pairingRoutes } from './pairing/pairingRoutes';
import { facebookRoutes } from './photoSources/facebookRoutes';
import { googleRoutes } from './photoSources/googleRoutes';
import { instagramRoutes } from './photoSources/instagramRoutes';
import { googlePlaylistRoutes } from './playlists/googlePlaylistRoutes';
import { playlistRoutes } from './playlists/playlistRoutes';
import { settingsRoutes } from './settings/settingsRoutes';
import { shopRoutes } from './shop/shopRoutes';
import { successionRoutes } from './succession/successionRoutes';
import { systemMessageRoutes } from './systemMessages/systemMessageRoutes';
import { storageRoutes } from './upload/storage';
import { uploadRoutes } from './upload/uploadRoutes';
import { viewerRoutes } from './viewer/viewerRoutes';

/** Every domain's table; a new domain adds its own here. */
export const serviceRoutes: Route[] = [
  ...signInRoutes,
  ...accountRoutes,
  ...avatarRoutes,
  ...settingsRoutes,
  ...albumRoutes,
  ...playlistRoutes,
  ...googlePlaylistRoutes,
  ...uploadRoutes,
  ...storageRoutes,
  ...viewerRoutes,
  ...friendRoutes,
  ...conversationRoutes,
  ...feedRoutes,
  ...senderRoutes,
  ...playlistMemberRoutes,
  ...frameMemberRoutes,
  ...frameRoutes,
  ...frameSpecRoutes,
  ...systemMessageRoutes,
  ...giftRoutes,
  ...greetingRoutes,
  ...eventRoutes,
  ...guestRoutes,
  ...castRoutes,
  ...musicRoutes,
  ...successionRoutes,
  ...pairingRoutes,
  ...pageRoutes,
  ...cardRoutes,
  ...shopRoutes,
  ...googleRoutes,
  ...facebookRoutes,
  ...instagramRoutes,
  ...graphqlRoutes,
  ...mediaRoutes,
];
