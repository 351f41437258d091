/*
 * Closes a finished conversation popup of either kind with no action afterwards; scenes override
 * these methods to add one.
 */
using Duzoru.EventHandler.Common;
using Duzoru.View.Common;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController : IConversationPopupEventHandler
{
    public virtual void EndConversation(ConversationPopup popup) => OnHidePopup(popup, null);

    public virtual void EndMiniConversation(MiniConversationPopup popup) => OnHidePopup(popup, null);
}
