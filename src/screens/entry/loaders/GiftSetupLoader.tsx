import { Loader } from '@/components/loader/Loader';
import { useAppNavigation } from '@/navigation/navigation';

/** The first page of preparing a gift comes to the front and closes this route with it. */
export function GiftSetupLoader() {
  const { navigate } = useAppNavigation();
  return <Loader callback={() => navigate('GiftSetupReceiver', {})} />;
}
