using System.Collections;
using System.Text.Json.Nodes;
using Duzoru.Controller.Common;
using Duzoru.Controller.MyPage;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.Net.Socket.GvgBattle;
using Engine;
using Zephan.Http;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.GvgBattle.GvgBattleFsm.GvgBattleFsmBase;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

// What keeps the battle going over a bad line.
public static partial class GvgBattleFsmBaseExt
{
    const string UnknownError = "不明なエラーが発生しました", DisconnectPopup = "DisconnectPopup";

    static GvgBattleController Scene => GvgBattleFsmBase.Controller;

    public static string ReasonOf(NubboResError? error) => error?.reason is [_, ..] reason ? reason : UnknownError;

    internal static void TellRefusal(NubboResError? error)
    {
        if (!Ui.LineSign.TryExplain(error)) Ui.ShowSystemMessage(ReasonOf(error));
    }

    /// <summary>
    /// The relay finds its way back by itself. This tells the player when the machine has no network, and catches up afterwards.
    /// </summary>
    public static Routine ObserveConnect(this GvgBattleFsmBase fsm)
    {
        // what the player sent in the line's last moment may never have arrived, and the server has played on for her
        Session.Room!.OnJoinRoomMe += _ => fsm.FetchHand();
        var isBusy = false;
        return fsm.Run(fsm.AsyncObserveConnect(
            onConnected: () =>
            {
                if (isBusy || !fsm.IsExistDisconnectPopup()) return;
                isBusy = true;
                Scene.OnHidePopup(DisconnectPopup, () => isBusy = false);
            },
            onDisconnected: () =>
            {
                if (isBusy || Reachability.Reachable || fsm.IsExistDisconnectPopup()) return;
                isBusy = true;
                Scene.OnShowPopup(DisconnectPopup, () => isBusy = false);
            }));
    }

    public static IEnumerator AsyncObserveConnect(this GvgBattleFsmBase fsm, Action onConnected, Action onDisconnected)
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (Session.Socket?.Connection is { } connection) (connection.IsOpen() ? onConnected : onDisconnected)();
        }
    }

    public static bool IsExistDisconnectPopup(this GvgBattleFsmBase fsm) => Scene.IsActivePopupInPopupList(DisconnectPopup);

    /// <summary>The relay has refused something. If that is because it doesn't count the player in the room, she joins again.</summary>
    public static void OnCauseErrorGeneral(this GvgBattleFsmBase fsm, JsonNode? payload)
    {
        var error = (payload as JsonObject)?["error_message"]?.ToString();
        if (error == nameof(GvgBattleSocketReflectorErrorMessage.E_NOT_JOINED_ROOM) || error != null && !Session.IsInRoom)
            Session.Room?.Join();
        else Ui.ShowSystemMessage(UnknownError);
    }

    /// <summary>Asks what the player holds, and shows it. A failure is tried once more, and then only told.</summary>
    internal static void FetchHand(this GvgBattleFsmBase fsm, bool isLastTry = false) =>
        GvgBattleApi.GetCurrentDeckData(_ => fsm.CurrentBehaviour?.ShowHand(), errors =>
        {
            if (!fsm.IsBattleOn) return;
            if (isLastTry) TellRefusal(errors.FirstOrDefault());
            else fsm.FetchHand(isLastTry: true);
        });

    internal static void GoHome(bool hasFailedToEnter) =>
        Scene.GoTo(SceneType.MyPage, new MyPageController.InitialData(transitionFromGvgInitialError: hasFailedToEnter));
}
