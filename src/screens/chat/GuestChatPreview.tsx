import { GuestPreview } from '@/components/account/GuestPreview';
import { ChatAvatar } from '@/components/chat/ChatAvatar';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function GuestChatPreview() {
  const { chat, tabs } = useLanguageStore((state) => state.t);
  return (
    <GuestPreview name={chat.welcomeTitle} subtitle={tabs.aiGuide}>
      <ChatAvatar size={144} />
    </GuestPreview>
  );
}
