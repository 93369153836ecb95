/*
 * Frames a report and offers it as an image or a PDF. The caller supplies the content as a
 * function of the capturing flag, so it can look different while the picture is taken. The image
 * is made from the view on screen through a shared ref, whereas the PDF comes from the caller's
 * own function and doesn't depend on that view.
 */
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import type { ViewRef } from '@/platform/capture';
import { FilePdfIcon, ImagesIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle, ShareCorner } from '@/ui/screens';
import { useShareImage } from '@/ui/share-image';
import { usePdfExport } from '@/ui/share-pdf';
import { makeStyles } from '@/ui/theme';

interface ReportPageProps {
  title: string;
  sharePdf: () => Promise<void>;
  /** What is on the picture, also where it lies below the screen's edge. */
  children: (capturing: boolean) => ReactNode;
  testID: string;
}

/** One person's report, which can be passed on as a picture or a PDF. */
export function ReportPage({ title, sharePdf, children, testID }: ReportPageProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const { showActionSheet } = useActionSheet();
  const { showShareImage, capturing } = useShareImage();
  const { exportToPdf, loading } = usePdfExport('your report');
  // Must sit on a real native view. Android may flatten a view that just does layout, hence
  // collapsable is off where the ref is attached.
  const area: ViewRef = useRef(null);

  const share = () =>
    showActionSheet({
      title: 'Share Report',
      options: [
        {
          text: 'Share image',
          IconComponent: ImagesIcon,
          // Pressing returns a function instead of starting the capture. With a single arrow it
          // would start within the press itself.
          onPress: () => () => void showShareImage({ ref: area }),
        },
        { text: 'Share PDF', IconComponent: FilePdfIcon, onPress: () => () => void exportToPdf(sharePdf) },
      ],
    });
  return (
    <ScreenContainer
      wide
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={<ShareCorner busy={loading} onPress={share} />}
      testID={testID}
    >
      <ScreenTitle>{title}</ScreenTitle>
      <ScreenBody>
        <View ref={area} collapsable={false} style={[styles.area, capturing && styles.picture]}>
          {children(capturing)}
        </View>
      </ScreenBody>
    </ScreenContainer>
  );
}

/**
 * The area has its own background colour, so the picture doesn't depend on what lies behind it.
 * Its top padding grows from 4 to 12 during a capture, as the title above is not part of it.
 */
const useStyles = makeStyles((theme) => ({
  area: { width: '100%', gap: 8, padding: 12, paddingTop: 4, backgroundColor: theme.backgroundColor },
  picture: { paddingTop: 12 },
}));
