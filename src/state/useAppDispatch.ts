import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';

/** The dispatch that knows what each action carries. */
export const useAppDispatch = useDispatch.withTypes<Dispatch<Action>>();
