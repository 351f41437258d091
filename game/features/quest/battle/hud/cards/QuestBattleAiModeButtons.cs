using System.Numerics;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>Asks for the other mode. Its look changes only when the server has agreed.</summary>
public sealed class QuestBattleAiModeChangeButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    [Authored] Node aiModeChangeButtonOnImage = null!, aiModeChangeButtonOffImage = null!;

    public void Init() => Toggle(false);

    public void Toggle(bool toggleSwitch) =>
        (aiModeChangeButtonOnImage.Active, aiModeChangeButtonOffImage.Active) = (toggleSwitch, !toggleSwitch);

    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickChangeAiMode(null);
}

/// <summary>Lies over the cards while the server plays for her. A tap takes them back.</summary>
public sealed class QuestBattleAiModeCoverButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    const float ChangeTime = 0.5f, HiddenScale = 0.95f;

    [Authored] Node aiModeCoverImage = null!;

    Tween? change;

    public Group Canvasgroup => Get<Group>()!;

    public void Show(bool isImmediate)
    {
        Node.Active = true;
        Change(scale: 1, alpha: 1, isImmediate, then: null);
    }

    public void Hide(bool isImmediate) => Change(HiddenScale, alpha: 0, isImmediate, then: () => Node.Active = false);

    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickChangeAiMode(false);

    void Change(float scale, float alpha, bool isImmediate, Action? then)
    {
        change?.Stop();
        change = new Sequence()
            .Append(aiModeCoverImage.ScaleTo(new Vector3(scale), ChangeTime).Ease(Ease.InOutCubic))
            .Join(Canvasgroup.FadeTo(alpha, ChangeTime))
            .OnComplete(() => then?.Invoke());
        if (isImmediate) change.Finish();
    }
}
