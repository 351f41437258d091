/*
 * Hides a conversation popup once it reports its end; the full conversation also replays the sound
 * data kept from before, while the mini one leaves the music alone.
 */
using Duzoru.EventHandler.Common;
using Duzoru.View.Common;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController : IConversationPopupEventHandler
{
    /// <summary>Brings back the music that the conversation had replaced.</summary>
    public virtual void EndConversation(ConversationPopup popup)
    {
        OnHidePopup(popup, null);
        SoundManager.Instance?.Play(beforeSoundPlayingData);
    }

    public virtual void EndMiniConversation(MiniConversationPopup popup) => OnHidePopup(popup, null);
}
