import { useContext } from 'react';
import { IsInFront } from '@/core/platform/IsInFront';

/** For endless animations. They would draw the whole page anew for each frame, even while another one covers it. */
export const usePlayState = () => (useContext(IsInFront) ? 'running' : 'paused');
