using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The gauge, which becomes a button when it is full.</summary>
public sealed class QuestBattleTeamBurstButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    const int Full = 100;

    [Authored] Image maskImage = null!, burstButtonOnLightImage = null!;

    /// <summary>Takes the taps until the gauge is full, and tells what is missing.</summary>
    [Authored] Node guard = null!;

    int drawn = -1;
    Tween? filling;

    public void Init()
    {
        SetReady(false);
        UpdateTeamBurstGauge(0);
    }

    /// <summary>It moves in fifths, so that each rise is noticed: values with an odd tens digit aren't drawn.</summary>
    public void UpdateTeamBurstGauge(int value)
    {
        if (value / 10 % 2 != 0 || value == drawn) return;
        drawn = value;
        filling?.Stop();
        filling = maskImage.FillTo((float)value / Full, 0.5f).OnComplete(() => SetReady(value == Full));
    }

    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickTeamBurst();

    void SetReady(bool isReady)
    {
        var light = burstButtonOnLightImage;
        Tween.Stop(light);
        (Button.Interactable, light.Node.Active, guard.Active) = (isReady, isReady, !isReady);
        if (isReady) light.FadeTo(1, 0.5f).OnComplete(() => light.FadeTo(0.2f, 1.3f).Loop(Tween.Endless, LoopType.BackAndForth));
    }
}
