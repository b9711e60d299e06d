import { createContext, useContext } from 'react';
import { scaleSize } from '@/core/metrics';

/** A card has an edge of its own, which its rows keep to. */
export const IsInCard = createContext(false);

/** The room that a form row leaves at its left and right. */
export const useRowEdge = () => (useContext(IsInCard) ? 0 : scaleSize(24));
