import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { DocumentScan, Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { media } from '@/platform/media';
import { removeDocumentScanUrl, setDocumentScanName } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { Button, hapticSuccess } from '@/ui/buttons';
import { FilesIcon } from '@/ui/icons';
import { useConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { addDocuments, useDocumentScans } from '@/views/session';
import { ScannedDocumentTile } from './ScannedDocumentTile';

interface ScannedDocumentsSectionProps {
  session: Session;
  onStartLoading?: () => void;
  onEndLoading?: () => void;
}

/** The tickets and receipts of a session. */
export function ScannedDocumentsSection({ session, ...props }: ScannedDocumentsSectionProps) {
  const { id, documentScanUrls: documents = [] } = session;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const askToRemove = useRemoveDocument(id);
  const { scan, loading } = useDocumentScans({ forSessionId: id });
  const report = useEffectEvent(() => (loading ? props.onStartLoading : props.onEndLoading)?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells each change.
  useEffect(() => report(), [loading]);

  const choose = async () => {
    const { assets } = await media.pickFromLibrary();
    const uri = assets?.[0]?.uri;
    if (!uri) return;
    track('SCAN_DOCUMENT');
    if (await dispatch(addDocuments(id, [uri]))) hapticSuccess();
  };
  return (
    <View style={styles.section}>
      {documents.length === 0 && <NoDocuments />}
      {documents.map((document, place) => (
        <ScannedDocumentTile
          key={document.id}
          name={document.name ?? `Scanned document #${place + 1}`}
          url={document.url ?? document.filePath}
          onDelete={() => askToRemove(document)}
          onRename={(name) => void dispatch(setDocumentScanName(id, document.id, name))}
        />
      ))}
      <Button
        type="secondaryLight"
        iconRight
        flexText
        textAlign="left"
        text={t('SessionScreen.scanDocument')}
        iconName="Scan"
        onPress={() => void scan()}
      />
      <Button
        type="secondaryLight"
        iconRight
        flexText
        textAlign="left"
        text={t('SessionScreen.addDocumentFromCameraRoll')}
        iconName="CameraRoll"
        onPress={() => void choose().catch((error) => log.warn('No document added', error))}
      />
    </View>
  );
}

function NoDocuments() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.empty}>
      <FilesIcon size={32} color={theme.general.textColorLight} />
      <Text small color="general.textColorLight" style={styles.hint}>
        {t('SessionScreen.youHaventAttachedAnyDocumentsYet')}
      </Text>
    </View>
  );
}

function useRemoveDocument(sessionId: string): (document: DocumentScan) => void {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  return ({ id }) => {
    const remove = () => {
      track('DELETE_SCANNED_DOCUMENT');
      dispatch(removeDocumentScanUrl(sessionId, id));
      hapticSuccess();
    };
    showConfirm({
      title: t('SessionScreen.areYouSureDeleteDocument'),
      text: t('SessionScreen.thisActionCanNotBeUndone'),
      buttons: [
        { text: t('Common.delete'), type: 'destructive', onPress: remove },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  };
}

const useStyles = makeStyles((theme) => ({
  section: { gap: 8 },
  empty: {
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 12,
    backgroundColor: theme.stats.card.background,
  },
  hint: { maxWidth: 260, textAlign: 'center' },
}));
