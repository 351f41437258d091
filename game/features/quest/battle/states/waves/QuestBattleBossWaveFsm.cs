using Duzoru.Manager.QuestBattle;
using Duzoru.Net.Http.QuestBattle;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The last wave. A win counts before a loss, and the boss has time to come apart.</summary>
public sealed class QuestBattleBossWaveFsm : QuestBattleWaveFsm
{
    bool isTutorialPlayComplete;

    protected override SoundPlayData? Music => BattleSounds.Config.BgmBoss;

    /// <summary>The third tutorial teaches the burst, so the server fills the gauge for the player.</summary>
    public void TeamBurstGaugeMax() => QuestBattleApi.TeamBurstGaugeMax(null, null);

    protected override void PlayTutorial()
    {
        // the wave begins a second time after the burst that the player was told to start
        if (isTutorialPlayComplete) return;
        base.PlayTutorial();
        if (!IsTutorialType3) return;
        TeamBurstGaugeMax();
        isTutorialPlayComplete = true;
    }

    protected override bool Decide()
    {
        if (IsWon) Win(wait: 3);
        else if (IsLost) Lose();
        else return false;
        return true;
    }
}
