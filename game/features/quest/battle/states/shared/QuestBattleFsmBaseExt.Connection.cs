using System.Collections;
using System.Text.Json.Nodes;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Net.Http.Coin;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Socket.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.Util;
using Engine;
using Zephan.Http;
using Zephan.Http.Util;
using Zephan.Reflector;
using static Duzoru.Controller.QuestBattle.QuestBattleFsm.QuestBattleFsmBase;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// What keeps the battle going over time and over a bad line. These routines outlive the state that starts them.
public static partial class QuestBattleFsmBaseExt
{
    internal const string UnknownError = "不明なエラーが発生しました";
    const string DisconnectPopup = "DisconnectPopup";
    const float LongestDealing = 10;

    static readonly string[] popupsOfTheFallen =
        ["ConfirmRetirePopup", "RetireOnDeathPopup", "ConfirmRecoveryPopup", BaseController.CommonWebViewPopupWithTitlePartsName];

    public static void StartQuestTimerUpdate(this QuestBattleFsmBase fsm) => TimerUpdateRoutine ??= fsm.Run(fsm.TimerRoutine());

    /// <summary>Shows the server's time, so it stands still when the pushes do.</summary>
    public static IEnumerator TimerRoutine(this QuestBattleFsmBase fsm)
    {
        while (true)
        {
            yield return Wait.Seconds(0.5f);
            Ui.UpdateTimer(Quest.RemainTime);
        }
    }

    /// <summary>
    /// Takes the place of a start that is still being tried. The opening takes none of the player's time: only the answer tells the end.
    /// </summary>
    public static void SendWaveStartToServer(this QuestBattleFsmBase fsm, int waveMstId, Action? callback)
    {
        SendWaveStartRoutine?.Stop();
        SendWaveStartRoutine = fsm.Run(SendWaveStartToServerRoutine(waveMstId, () =>
        {
            fsm.StartQuestTimerUpdate();
            callback?.Invoke();
        }));
    }

    public static IEnumerator SendWaveStartToServerRoutine(int waveMstId, Action? callback)
    {
        yield return Again.UntilAnswered((done, failed) => QuestBattleApi.WaveStart(waveMstId, _ => done(), errors =>
        {
            Ui.LineSign.TryExplain(errors.FirstOrDefault());
            failed(errors);
        }));
        callback?.Invoke();
    }

    /// <summary>
    /// The relay finds its way back by itself. This tells the player when the machine has no network, and catches up afterwards.
    /// </summary>
    public static Routine ObserveConnect(this QuestBattleFsmBase fsm)
    {
        var (wasDown, isReacting) = (false, false);
        return fsm.Run(fsm.AsyncObserveConnect(OnConnected, OnDisconnected));

        void OnDisconnected()
        {
            wasDown = true;
            if (isReacting || Reachability.Reachable || fsm.IsExistDisconnectPopup()) return;
            isReacting = true;
            Controller.OnShowPopup(DisconnectPopup, () => isReacting = false);
        }

        void OnConnected()
        {
            if (!wasDown || isReacting) return;
            wasDown = false;
            fsm.TakeBackWhatWasSent();
            if (!Controller.IsActivePopupInPopupList(DisconnectPopup)) return;
            if (!IsTutorial) fsm.SendWaveStartToServer(Session.CurrentWaveMstId, null);
            isReacting = true;
            fsm.Run(ShowNewHand());
        }

        // what the player held before the line broke mustn't be tapped
        IEnumerator ShowNewHand()
        {
            yield return Together.AwaitAtMost(LongestDealing, static () => Session.ReloadCardsRoutine is not { Ended: false });
            Controller.OnHidePopup(DisconnectPopup, () => isReacting = false);
        }
    }

    public static IEnumerator AsyncObserveConnect(this QuestBattleFsmBase fsm, Action onConnected, Action onDisconnected)
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (QuestBattleSocketClient.Instance?.Connection is { } connection) (connection.IsOpen() ? onConnected : onDisconnected)();
        }
    }

    /// <summary>After a break or a silence. What the player sent in the line's last moment may never have arrived.</summary>
    internal static void TakeBackWhatWasSent(this QuestBattleFsmBase fsm)
    {
        Session.IsWaitingQuestContinue = false;
        fsm.ReloadCards();
    }

    /// <summary>A refused act has cost no card after all. The server gives no reason when the player couldn't know better.</summary>
    internal static void TakeBackRefused(this QuestBattleFsmBase fsm, NubboResError? error)
    {
        if (!Ui.LineSign.TryExplain(error) && error?.reason != "") Ui.ShowSystemMessage(error?.reason ?? UnknownError);
        fsm.TakeBackWhatWasSent();
    }

    public static bool IsExistDisconnectPopup(this QuestBattleFsmBase fsm) => Controller.IsTopOfPopup(DisconnectPopup);

    public static bool IsExistPpupOnlyDead(this QuestBattleFsmBase fsm) => popupsOfTheFallen.Any(Controller.IsTopOfPopup);

    /// <summary>Somebody has paid for a continue. The fallen get up with the next schedule push.</summary>
    public static void OnQuestContinueGeneral(this QuestBattleFsmBase fsm, QuestBattleQuestContinueRes res)
    {
        Session.IsWaitingQuestContinue = false;
        if (!res.success) return;
        foreach (var coach in Characters.On(SideType.Lhs)) coach.StatusPartsView?.ClearHpVariationData();
        // a continue may have put off the end, which only this answer tells
        fsm.SendWaveStartToServer(Session.CurrentWaveMstId, null);
        if (Members.FindByUserIdAndSide(res.userId, SideType.Lhs) is not { } payer) return;
        if (payer.IsOwn()) CoinApi.Instance.Refresh(null);
        else Ui.ShowSystemMessage($"{payer.Name}さんによって復活しました");
    }

    /// <summary>The relay has refused something. If that is because it doesn't count the player in the room, she joins again.</summary>
    public static void OnCauseErrorGeneral(this QuestBattleFsmBase fsm, JsonNode? payload)
    {
        Session.IsWaitingQuestContinue = false;
        try
        {
            var error = JsonUtility.Text(payload, "error_message");
            if (error == nameof(QuestBattleSocketReflectorErrorMessage.E_NOT_JOINED_ROOM) || error != null && !Session.IsInRoom)
                Session.Room!.Join();
            else Ui.ShowSystemMessage(UnknownError);
        }
        catch (Exception exception) when (JsonUtility.IsMalformed(exception))
        {
            Log.Error("クエスト進行中、不明なエラーが発生しました", exception);
        }
    }
}
