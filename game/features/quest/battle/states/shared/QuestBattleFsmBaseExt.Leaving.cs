using System.Collections;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.Controller.MyPage;
using Duzoru.Controller.QuestOutBattleResult;
using Duzoru.Util;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.QuestBattle.QuestBattleFsm.QuestBattleFsmBase;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// The ways out of the scene.
public static partial class QuestBattleFsmBaseExt
{
    const int Attempts = 3;
    const string CannotGoOn = "クエストを続けられませんでした。";

    /// <summary>
    /// For a call without which the battle can't go on. When it is refused again and again the player is told, and led to the result if
    /// the battle has ended, else home, where she can take it up again. The caller's routine doesn't go on then.
    /// </summary>
    internal static IEnumerator Insist(this QuestBattleFsmBase fsm, Again.Call call)
    {
        string? reason = null;
        yield return Again.UntilAnswered(call, Attempts, refusal => reason = $"{CannotGoOn}\n{refusal?.reason}".TrimEnd());
        if (reason == null) yield break;
        Controller.OnHidePopupAll(() => Controller.OnShowOkPopup(reason.Literal(), Quest.IsStageFinished ? GoToResult : GoHome, null));
        yield return Wait.Until(static () => false);
    }

    internal static void GoToResult() =>
        GoTo(SceneType.QuestOutBattleResult, new QuestOutBattleResultController.InitialData(Quest.QuestDataId));

    /// <summary>The home takes the loading screen away, should it still be up.</summary>
    internal static void GoHome() =>
        GoTo(SceneType.MyPage, new MyPageController.InitialData(transitionFromQuestInitialError: true));

    /// <summary>Enters the battle anew, from the snapshot as it is now.</summary>
    internal static void Reload() => GoTo(
        SceneType.QuestPlayBattleController, new QuestBattleController.InitialData(QuestStartType.RestartFromDisconnect));

    static void GoTo(SceneType scene, BaseController.BaseInitialData data)
    {
        if (Session.IsInRoom) Session.Room!.Leave(null);
        Controller.GoTo(scene, data);
    }
}
