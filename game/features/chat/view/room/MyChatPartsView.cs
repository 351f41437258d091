/*
 * Fills a message row that names no sender: the time is written here, the rest by the inherited
 * Fill.
 */
using Duzoru.Model.Chat;
using Engine;
using Zephan.Chat;

namespace Duzoru.View.Chat;

public sealed class MyChatPartsView : BaseChatPartsView
{
    [Authored] Text updateTimeValueText = null!;

    public void Init(Message message, ChatStampMstModel? stampModel)
    {
        updateTimeValueText.Content = message.Time();
        Fill(message, stampModel);
    }
}
