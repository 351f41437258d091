using Duzoru.EventHandler.MyPage;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>Asks whether to go on with a quest that was cut off.</summary>
public sealed class QuestResumePopup : PopupView
{
    /// <summary>Neither answer can be taken back, so the back key gives none.</summary>
    public override void Close() { }
}

public sealed class QuestResumePopupOkButton : BaseButton<IMyPageEventHandler>
{
    public override void Execute(IMyPageEventHandler controller) => controller.OnResumeQuest();
}

public sealed class QuestResumePopupCancelButton : BaseButton<IMyPageEventHandler>
{
    public override void Execute(IMyPageEventHandler controller) => controller.OnRetireQuest(Node.FindUp<PopupView>()!);
}
