/*
 * Takes the player from an opened scene into a running battle. WaitLoadSceneAndAwake is the main
 * path: it makes sure the own member is known, loads everything behind the loading screen, picks
 * the next state, and then connects while the screen goes away. GetNextTransition reads the
 * battle's clock and the siege flags, and its answer also decides how the stage is arranged and
 * whether the camera moves. SetupSocket stores the socket and the room in Session, and its
 * handlers live on after this state has been left.
 */
using System.Collections;
using System.Text.Json.Nodes;
using Duzoru.AssetBundle.Banner;
using Duzoru.AssetBundle.Object;
using Duzoru.Config;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Job;
using Duzoru.Model.Login;
using Duzoru.Model.User;
using Duzoru.Net.Http.Deck;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.Net.Http.GvgEvent;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>Builds the battle behind a loading screen, joins its room, and hands over to the state that fits its moment.</summary>
public sealed partial class GvgBattleInitializeFsm : GvgBattleFsmBase
{
    const string socketNameSpace = "/trellis", nameSpace = "gvg";

    [Authored] GvgBattleFsmBase onFinishToBeforeStart = null!, onFinishToField = null!, onFinishToSiege = null!, onFinishToRecovery = null!;
    [Authored] float cameraFocusDuration;

    public override void OnStateBegin() => Run(WaitLoadSceneAndAwake());

    public override void OnClickEnoughSpMask() { }
    public override void OnClickShowConfirmArt(int artMstId) => CanSend();
    public override void OnClickShowConfirmSequenceChangePopup(int userId, PopupView popupView) => CanSend();
    public override void OnCauseError(JsonNode? payload) => GvgBattleFsmBaseExt.GoHome(hasFailedToEnter: true);
    public override void OnCauseAppError(NubboResError? error) => GvgBattleFsmBaseExt.GoHome(hasFailedToEnter: true);

    /// <summary>
    /// The clock comes before the siege flags: a finished battle goes to the field even if a siege
    /// is still marked, and one that hasn't started goes to the waiting state. The field is also
    /// the answer when neither guild is under siege.
    /// </summary>
    public GvgBattleFsmBase GetNextTransition() =>
        !CurrentBattle.IsGvgStarted ? onFinishToBeforeStart
        : CurrentBattle.IsGvgFinished ? onFinishToField
        : OwnGuild.IsBesieging ? onFinishToSiege
        : OwnGuild.IsBesieged ? onFinishToRecovery
        : onFinishToField;

    IEnumerator WaitLoadSceneAndAwake()
    {
        BannerAssetLoader.Instance.Clear();
        ObjectAssetLoader.Instance.Clear();
        // Without a login nothing is loaded and no state follows.
        if (!LoginModel.Instance.LoggedIn) yield break;
        // nobody has led here when the scene is shown alone
        if (Members.FindOwn() == null) yield return Together.Await(done => GvgBattleApi.GetInfo(_ => done(), Refused));
        // Asked again because the request may have ended without bringing the player's own member,
        // and the code below relies on OwnMember and OwnGuild.
        if (Members.FindOwn() == null)
        {
            GvgBattleFsmBaseExt.GoHome(hasFailedToEnter: true);
            yield break;
        }

        SetupSound(CurrentBattle, OwnGuild);
        FetchWhatPopupsNeed();
        BackCanvas.Instance?.Add(null, null);
        // The next step waits for the slowest of these, so scenes, figures and pictures are there
        // before anything is arranged.
        yield return this.RunAll(ShowLoadingScreen(CurrentBattle), AddScenes(),
            DeckCardAssetLoad(null), QiraMemberAssetLoad(null), QuizAssetLoad(null), EmotionResourceLoad(null));
        // The first-time screen tells of its end through OnPlayCompleteGvgLoading. The wait is
        // limited by Patience, so a missing call can't hold the player here.
        if (isShowBattleFirstTimeLoadingScreen) yield return Together.AwaitAtMost(Patience, () => isPlayCompleteGvgLoading);

        // Chosen after loading, so that a start or an end which fell into the loading time counts.
        // It is kept in a variable so that the arrangement and the transition agree even if the
        // clock moves while connecting.
        var next = GetNextTransition();
        if (next == onFinishToSiege) GvgBattleFsmBaseExt.ArrangeSiege();
        else if (next == onFinishToRecovery) GvgBattleFsmBaseExt.ArrangeRecovery();
        if (next != onFinishToRecovery) CameraFocusToOwn();
        yield return this.RunAll(Connect(), HideLoadingScreen(null));

        this.ObserveConnect();
        Transition(next);
        // until the player joined, the server has played her cards: the hand that came with the battle may be behind
        if (CurrentBattle.IsGvgStarted) this.FetchHand();
        Ui.SetEnableCardBonusEffect(true);
        AddMember(OwnMember);
    }

    /// <summary>
    /// Starts these requests and waits for none of them, so loading isn't held up. A failure of
    /// user data or deck goes to Refused; the card and job bonuses are given no error handler.
    /// </summary>
    void FetchWhatPopupsNeed()
    {
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(static _ => { }, Refused);
        DeckApi.GetDeckDataList(null, Refused);
        GvgEventApi.GetGvgEventCardBonusDataList(null, null);
        Run(JobBonusModelRepository.Instance.GetJobBonusModel(static _ => { }, null));
    }

    IEnumerator Connect()
    {
        yield return SetupSocket(CurrentBattle.RoomId, SetupCommonSocketEvent);
        yield return Controller.ChatInit(null);
    }

    /// <summary>
    /// The order matters: the connector is opened, the socket is put into Session, handlers are
    /// attached, and the room is joined only once the connection is open. The callback runs last,
    /// when the room exists and can take handlers.
    /// </summary>
    IEnumerator SetupSocket(string roomId, Action callback)
    {
        Ui.LineSign.Enabled = true;
        yield return OpenSocketConnector(CurrentBattle.ReflectorServerId);
        Session.Socket = new GvgBattleSocketClient(socketNameSpace);
        socket.OnSystemScheduleInfo += _ =>
        {
            // what the player tapped into a silent line comes back into her hand
            if (Ui.LineSign.Hear() && !IsCurrent) this.FetchHand();
        };
        socket.OnSystemBattleOuttime += static _ => Ui.LineSign.Hear();
        Ui.LineSign.Listen(socket.Connection!);
        while (!socket.Connection!.IsOpen()) yield return null;
        yield return JoinRoom(roomId);
        callback();
    }

    static IEnumerator OpenSocketConnector(string reflectorServerId) =>
        BattleLine.Open(AppUrl.GetGvgReflectorConnectionUrl(reflectorServerId));

    static IEnumerator JoinRoom(string roomId) =>
        BattleLine.Join(() => Session.Room = new GvgBattleReflectorRoom(nameSpace, roomId, socket.Connection!));

    /// <summary>
    /// Reads reflectorRoom, so it must not run before JoinRoom has ended.
    /// </summary>
    static void SetupCommonSocketEvent()
    {
        HandPushesToListeners();
        reflectorRoom.OnJoinRoomMember += joined => AddMember(Members.FindByUserId(joined.userId));
    }

    /// <summary>
    /// Serves the player's own entry as well as joins heard from the room. An unknown user id gives
    /// null and is passed over. The monitor names the newcomer only in field mode, but the stage is
    /// told in every mode.
    /// </summary>
    static void AddMember(GvgBattleGuildMemberModel? model)
    {
        if (model == null) return;
        if (OwnGuild.SiegeMode == GvgBattleSiegeMode.Field)
        {
            if (model.IsLhs()) Monitor.PlayOwnAddPlayer(model.Name, model.FavoriteQiraMember);
            else Monitor.PlayEnemyAddPlayer(model.Name, model.FavoriteQiraMember);
        }
        Stage.OnAddMember(model.UserId);
    }

    /// <summary>
    /// Needs the player's figure on the stage, so it may only be called once AddScenes has
    /// finished.
    /// </summary>
    void CameraFocusToOwn() => GvgBattleStageCameraManager.Instance!.FocusPosition(
        Stage.FindCharacterActionViewByUserId(OwnMember.UserId)!.Node.WorldPosition, 0, cameraFocusDuration);
}
