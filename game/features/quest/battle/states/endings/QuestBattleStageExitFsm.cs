using System.Collections;
using Duzoru.Net.Http.QuestBattle;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The stage no longer shows what the server knows: the battle is entered anew.</summary>
public sealed class QuestBattleStageExitFsm : QuestBattleFsmBase
{
    const string Notice = "サーバーエラーが発生したためこのクエストはリロードされます。";
    const float ReadingTime = 3;

    public override void OnStateBegin()
    {
        Controller.OnShowErrorPopup(new NubboResError { reason = Notice });
        Ui.AllActionButtonSetMask(true);
        RunWhileCurrent(ReloadCoroution());
    }

    /// <summary>From any state.</summary>
    public IEnumerator ReloadQuestBattleController()
    {
        yield return this.Insist((done, failed) => QuestBattleApi.GetInfo(_ => done(), failed));
        // what the player missed may have been the last blow
        if (Quest.IsStageFinished && !IsTutorial) QuestBattleFsmBaseExt.GoToResult();
        else QuestBattleFsmBaseExt.Reload();
    }

    IEnumerator ReloadCoroution()
    {
        yield return Wait.Seconds(ReadingTime);
        yield return ReloadQuestBattleController();
    }
}
