/*
 * Turns taps on the board's buttons into calls on the scene. Buttons built on BaseButton receive
 * the controller as a handler interface in Execute and pass on what they hold, such as an authored
 * paging direction, an id from Setup or the text of a field. The search and conversation buttons
 * at the end take the tap themselves and reach the scene through BaseController.Tell.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Bbs.Common;

public sealed class BbsPagingButton : BaseButton<IBbsPagingEventHandler>
{
    [Authored] PagingType pagingType;

    public void SetUsable(bool isUsable) => Button.Interactable = isUsable;

    public override void Execute(IBbsPagingEventHandler controller) => controller.OnPaging(pagingType);
}

/// <summary>
/// Sends its direction to the report handler's OnPagingPopup, so that paging in a popup stays apart
/// from the scene's own OnPaging.
/// </summary>
public sealed class BbsReplyPopupPagingButton : BaseButton<IBbsReportEventHandler>
{
    [Authored] PagingType pagingType;

    public override void Execute(IBbsReportEventHandler controller) => controller.OnPagingPopup(pagingType);
}

/// <summary>Stands before the button that leaves: the scene must know the thread first.</summary>
public sealed class BbsShowReplyButton : BaseButton<IBbsShowReplyEventHandler>
{
    /// <summary>
    /// Hides the inherited Id with the thread's. It is 0 until Setup, which must therefore come
    /// before a tap.
    /// </summary>
    public new int Id { get; private set; }

    public void Setup(int id) => Id = id;
    public override void Execute(IBbsShowReplyEventHandler controller) => controller.OnShowReply(Id);
}

public sealed class BbsNewThreadButton : BaseButton<IBbsNewThreadEventHandler>
{
    public override void Execute(IBbsNewThreadEventHandler controller) => controller.OnNewThread();
}

public sealed class BbsMessagePostButton : BaseButton<IBbsMessagePostEventHandler>
{
    public override void Execute(IBbsMessagePostEventHandler controller) => controller.OnPostMessage();
}

public sealed class BbsSearchThreadButton : BaseButton<IBbsSearchThreadEventHandler>
{
    [Authored] TextCountInputField threadTitleInputField = null!;

    public override void Execute(IBbsSearchThreadEventHandler controller)
    {
        // Line breaks go before the cut, so that they don't use up the limit: with a limit of 5,
        // "ab", a break and "cdef" become "abcde".
        var title = (threadTitleInputField.Text ?? "").ReplaceLineEndings("");
        // The cut title is written back to the field and the same string is searched, so the
        // player sees what was asked for. Math.Min keeps the slice within a short title.
        controller.OnSearchThread(threadTitleInputField.Text = title[..Math.Min(title.Length, threadTitleInputField.MaxCharacterLimit)]);
    }
}

public sealed class BbsShowThreadSearchButton : Component, ITapHandler
{
    public new int Id { get; private set; }

    public void Setup(int id) => Id = id;
    public void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IBbsShowThreadSearchEventHandler>(static scene => scene.OnShowThreadSearch());
}

public sealed class BbsHideConversationButton : Component, ITapHandler
{
    public void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IBbsHideConversationEventHandler>(static scene => scene.OnHideConversation());
}

/// <summary>The inline form sends nothing: replies are written on a screen of their own.</summary>
public sealed class BbsNewReplyButton : Component;
