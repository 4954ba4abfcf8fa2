import { findAccountBalance, findPoint } from '@/domain/points/pointCases';

export const loadWallet = () => Promise.all([findAccountBalance(), findPoint()]);
