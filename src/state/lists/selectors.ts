import { createSelector } from '@reduxjs/toolkit';
import { distinct, none } from '@/domain/lists';
import { getBigBlindForStake, getSmallBlindForStake } from '@/domain/session';
import { getDerivedGameOptions, getDerivedLocationOptions } from '../sessions';
import type { RootState } from '../types';

export const getSessionTypes = (state: RootState): string[] => state.types ?? none;
export const getLocations = (state: RootState): string[] => state.locations ?? none;
export const getStakes = (state: RootState): string[] => state.stakes ?? none;
export const getGameTypes = (state: RootState): string[] => state.games ?? none;

/** By their blinds; what has none stands last. */
export const getSortedStakes = createSelector([getStakes], (stakes) => {
  const blinds = (stake: string) => {
    const key = getBigBlindForStake(stake) * 100 + getSmallBlindForStake(stake);
    return Number.isNaN(key) ? Number.MAX_VALUE : key;
  };
  return [...stakes].sort((a, b) => blinds(a) - blinds(b));
});

/** The stored names and those that sessions use, capitals first. */
const offer = (stored: string[], used: string[]): string[] => distinct([...stored, ...used]).sort();

export const getAllLocations = createSelector([getLocations, getDerivedLocationOptions], offer);
export const getAllGameOptions = createSelector([getGameTypes, getDerivedGameOptions], offer);
