using System.Numerics;
using Duzoru.Config.QuestMenu;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>An entry of the top. It springs up from the size that the scene gives it, a moment after the scene has come.</summary>
public sealed class QuestMenuAnimationButton : Component
{
    const float InfoDelay = 0.8f;

    [Authored(Optional = true)] Node? attentionIconImage;

    /// <summary>A bubble that unfolds after the entry.</summary>
    [Authored(Optional = true)] Node? joinInfoObj;

    [Authored(Optional = true)] float waitingTime = 0.5f;
    [Authored(Optional = true)] float speed = 0.5f;

    public void Show()
    {
        Node.Active = true;
        SetAttentionIcon(false);
        Node.ScaleTo(Vector3.One, speed).Delay(waitingTime).Ease(Ease.OutExpo);
        joinInfoObj?.Scale = new Vector3(1, 0, 1);
        joinInfoObj?.ScaleTo(Vector3.One, speed).Delay(InfoDelay).Ease(Ease.OutExpo);
    }

    public void SetAttentionIcon(bool isShown) => attentionIconImage?.Active = isShown;
}

public sealed class QuestMenuTopButton : BaseButton<IQuestMenuQuestButtonEventHandller>
{
    int index = QuestMenuConfig.UnSelectNum;

    public void Setup(int index) => this.index = index;

    public override void Execute(IQuestMenuQuestButtonEventHandller controller) => controller.OnSelectQuestButton(index);
}
