import { sources } from '@/domain/sources';
import { newId } from '@/platform/host';

sources.newId = newId;
