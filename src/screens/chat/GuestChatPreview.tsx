import { Glimpse } from '@/components/account/Glimpse';
import { ChatAvatar } from '@/components/chat/ChatAvatar';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function GuestChatPreview() {
  const { chat, tabs } = useLanguageStore((state) => state.t);
  return (
    <Glimpse name={chat.welcomeTitle} line={tabs.aiGuide}>
      <ChatAvatar size={144} />
    </Glimpse>
  );
}
