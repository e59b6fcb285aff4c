import { useCloseScreen } from '@/navigation/useCloseScreen';
import { Loader } from './Loader';

/** The busy card over everything. It closes itself alone: a dialog may have opened over it meanwhile. */
export function LoaderScreen({ route }: Pick<Parameters<typeof Loader>[0], 'route'>) {
  const close = useCloseScreen();
  return <Loader navigation={{ goBack: close }} route={route} />;
}
