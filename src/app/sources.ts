import { randomUUID } from 'expo-crypto';
import { sources } from '@/domain/sources';

// Phones lack the browser's own.
sources.newId = randomUUID;
