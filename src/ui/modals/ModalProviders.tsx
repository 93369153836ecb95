import type { ReactNode } from 'react';
import { ActionSheetProvider } from './ActionSheet';
import { ConfirmProvider } from './Confirm';
import { NativeDatePickerProvider } from './NativeDatePicker';
import { PickerProvider } from './Picker';
import { SheetHost } from './SheetHost';
import { WheelDatePickerProvider } from './WheelDatePicker';

/** All modal services, and the host that draws their sheets. */
export const ModalProviders = ({ children }: { children: ReactNode }) => (
  <SheetHost>
    <WheelDatePickerProvider>
      <PickerProvider>
        <NativeDatePickerProvider>
          <ActionSheetProvider>
            <ConfirmProvider>{children}</ConfirmProvider>
          </ActionSheetProvider>
        </NativeDatePickerProvider>
      </PickerProvider>
    </WheelDatePickerProvider>
  </SheetHost>
);
