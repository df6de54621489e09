/*
 * Draws one device as a card that opens on a click. The header shows the icon, type, nickname and
 * model, and marks the device in hand; the body holds DeviceDetailsPanel with the switches and
 * buttons. Whether the card is open is kept here, because two things change it: a click on the
 * card and the panel's close button.
 */
import { Smartphone, Tablet } from 'lucide-react';
import { useState } from 'react';
import { ExpandableCard } from '@/ui-kit/lists/ExpandableCard';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ExpandableCardBody } from '@/ui-kit/widgets/ExpandableCardBody';
import { ExpandableCardHeader } from '@/ui-kit/widgets/ExpandableCardHeader';
import { DeviceDetailsPanel } from './DeviceDetailsPanel';
import { devicesL10n } from './devicesL10n';
import type { Device } from './fetchDevices';

/**
 * Nicknames can be long words without a space. They may break at any point, and the text may wrap
 * below the icon, so that the card isn't pushed wider than a narrow screen.
 */
const row = styleClass({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: '0.5rem 1rem',
  padding: '0.25rem 0',
  overflowWrap: 'anywhere',
});

export function DeviceItem({ device, isCurrentDevice }: { device: Device; isCurrentDevice: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  // The type may be absent; the empty string then goes to the text lookup in the header.
  const { deviceType = '', nickname, model } = device;
  // Only the exact value TABLET gives the tablet icon. Any other type, an absent one included, is
  // drawn as a phone.
  const isTablet = deviceType === 'TABLET';
  const Icon = isTablet ? Tablet : Smartphone;
  return (
    <ExpandableCard className="mb-3" expanded={isOpen} clickToToggle onExpand={() => setIsOpen(!isOpen)}>
      <ExpandableCardHeader>
        <div className={row}>
          <span className="text-center">
            <Icon size="2rem" aria-hidden className={isTablet ? 'tablet-icon' : 'mobile-icon'} />
            <Text tag="div" size="small">
              {devicesL10n.deviceType(deviceType)}
            </Text>
          </span>
          <span>
            <Text tag="div" weight="bold" className="device-nickname">
              {nickname}
            </Text>
            {model}
            {isCurrentDevice && <span className="current-device-label"> - {devicesL10n.current()}</span>}
          </span>
        </div>
      </ExpandableCardHeader>
      <ExpandableCardBody>
        <DeviceDetailsPanel device={device} isCurrentDevice={isCurrentDevice} onClose={() => setIsOpen(false)} />
      </ExpandableCardBody>
    </ExpandableCard>
  );
}
