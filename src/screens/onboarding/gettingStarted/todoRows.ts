import type { ComponentType } from 'react';
import type { TodoKey } from '@/state/onboarding/todoLists';
import { AddPhotoTodo } from './AddPhotoTodo';
import { AddSocialMediaPhotosTodo } from './AddSocialMediaPhotosTodo';
import { JoinFrameTodo } from './JoinFrameTodo';
import { JoinPlaylistTodo } from './JoinPlaylistTodo';
import { LikeTodo } from './LikeTodo';
import { PairFrameTodo } from './PairFrameTodo';
import { SharedFrameAddPlaylistTodo } from './SharedFrameAddPlaylistTodo';
import { SharedFrameTodo } from './SharedFrameTodo';
import { SharedPlaylistAddPhotoTodo } from './SharedPlaylistAddPhotoTodo';
import { SharePlaylistTodo } from './SharePlaylistTodo';
import type { TodoProps } from './useTodo';

export const todoRows: Record<TodoKey, ComponentType<TodoProps>> = {
  pairFrameTodo: PairFrameTodo,
  joinFrameTodo: JoinFrameTodo,
  joinPlaylistTodo: JoinPlaylistTodo,
  addPhotoTodo: AddPhotoTodo,
  addSocialMediaPhotosTodo: AddSocialMediaPhotosTodo,
  sharePlaylistTodo: SharePlaylistTodo,
  sharedFrameTodo: SharedFrameTodo,
  sharedPlaylistAddPhotoTodo: SharedPlaylistAddPhotoTodo,
  sharedFrameAddPlaylistTodo: SharedFrameAddPlaylistTodo,
  likeTodo: LikeTodo,
};
