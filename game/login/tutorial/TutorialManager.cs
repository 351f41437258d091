/*
 * Keeps the current tutorial step, finds it out when it is unknown, and leads to the scene that
 * belongs to it. A query uses the kept step first, then the status in the stored player data, and
 * only then a request through TutorialApi. Steps change by the server's answers:
 * UpdateTutorialStep reports one as done and takes over the reply, while TutorialApi calls the
 * four setters after its own requests. The queries and reports are coroutines, each with a wrapper
 * that runs it, and they hand over their result by callback.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.User;
using Duzoru.Net.Http.Tutorial;
using Engine;
using LumoCommon;
using LumoCommon.Core.Common;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Manager.Tutorial;

/// <summary>Knows the step that a new player has come to. The server leads: nothing here counts steps.</summary>
public sealed class TutorialManager : SceneSingleton<TutorialManager>
{
    /// <summary>As the server numbers them. There is no sixth.</summary>
    public enum TutorialType
    {
        Undefined = -1, BeforeTutorial = 0, DataDownload = 1, WorldStory = 2, Gacha = 3, GachaResult = 4, FavoriteSelect = 5,
        ChangeName = 7,
        GetFavoriteCard = 8, MypageSend = 9, QuestPlay1 = 10, QuestPlay2 = 11, QuestPlay3 = 12, QuestFinish = 13, BeginnerMission = 14,
        MissionClear = 15, NaviConversation = 16, Finish = 99,
    }

    /// <summary>
    /// Returns a reference, so an assignment to this property writes straight into the value that
    /// RunningGame keeps. It is static and doesn't belong to one manager instance.
    /// </summary>
    static ref TutorialType currentTutorialType => ref RunningGame.Keeps<TutorialType>(static () => TutorialType.Undefined);

    /// <summary>
    /// After this the next query starts over with the player data, and asks the server if they
    /// don't tell.
    /// </summary>
    public static void ResetCurrentTutorialType() => currentTutorialType = TutorialType.Undefined;

    public void AgreeLegalDocument(TutorialType step) => currentTutorialType = step;
    public void GachaExec(TutorialType step) => currentTutorialType = step;
    public void SetFavoriteMember(TutorialType step) => currentTutorialType = step;
    public void SetUserName(TutorialType step) => currentTutorialType = step;

    [Spare] public void GetNowTutorial(Action<TutorialType> callback) => Run(AsyncGetNowTutorial(callback, onError: null));

    /// <summary>Asks the server only where the player's data don't tell.</summary>
    public IEnumerator AsyncGetNowTutorial(Action<TutorialType> callback, Action? onError)
    {
        // Only a step still unknown is looked up. A status of BeforeTutorial or TutorialFinish
        // settles it here without a request; any other leaves Undefined, and the second test goes
        // on to the server.
        if (currentTutorialType == TutorialType.Undefined) currentTutorialType = CheckUserDataStatus();
        if (currentTutorialType == TutorialType.Undefined)
        {
            var failed = false;
            yield return TutorialApi.GetNextTutorialMstId(
                answer => currentTutorialType = (TutorialType)answer!.nextTutorialMstId, _ => failed = true);
            // Without an onError the failure falls through, and the callback receives Undefined.
            // With one, only onError is called.
            if (failed && onError != null)
            {
                onError();
                yield break;
            }
        }
        callback(currentTutorialType);
    }

    /// <summary>Whether the player still has steps before them. A step that can't be found out counts as one.</summary>
    public void IsTutorial(Action<bool> callback) => Run(AsyncIsTutorial(callback));

    public IEnumerator AsyncIsTutorial(Action<bool> callback) =>
        AsyncGetNowTutorial(step => callback(step != TutorialType.Finish), onError: null);

    /// <summary>
    /// Tells the server that a step's screen is done, and calls back with the step that comes then: the same one when the report failed.
    /// </summary>
    public void UpdateTutorialStep(TutorialType step, Action<TutorialType>? callback) => Run(AsyncUpdateTutorialStep(step, callback));

    public IEnumerator AsyncUpdateTutorialStep(TutorialType step, Action<TutorialType>? callback)
    {
        // Both answers set the flag, so a refusal ends the wait too. Only a success writes the
        // step, which is why a failed report calls back with the old one.
        var ended = false;
        TutorialApi.GetNextTutorialMstId((int)step, answer =>
        {
            currentTutorialType = (TutorialType)answer!.nextTutorialMstId;
            ended = true;
        }, _ => ended = true);
        yield return Wait.Until(() => ended);
        // TutorialApi has deleted the stored player by the time Finish arrives here. The data are
        // fetched again before the callback, so that the caller doesn't go on while they are still
        // being loaded.
        if (currentTutorialType == TutorialType.Finish)
            yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(static _ => { }, onError: null);
        callback?.Invoke(currentTutorialType);
    }

    /// <summary>Leads to the scene that plays the current step.</summary>
    public void TutorialTransition() => Run(AsyncTutorialTransition());

    public IEnumerator AsyncTutorialTransition() => AsyncGetNowTutorial(static step =>
    {
        // Both would fall to the default of SceneOf and send the player to the login scene, so
        // they are held back and no scene change starts.
        if (step is not (TutorialType.Undefined or TutorialType.Finish)) BaseController.Instance?.OnTransitionSceneStart(SceneOf(step));
    }, onError: null);

    /// <summary>
    /// With no player stored the status is null and the result Undefined, the same as for a status
    /// between the two named ones.
    /// </summary>
    public static TutorialType CheckUserDataStatus() => (UserConfig.GameStatus?)UserModelRepository.Instance.GetOwn()?.GameStatus switch
    {
        UserConfig.GameStatus.BeforeTutorial => TutorialType.BeforeTutorial,
        UserConfig.GameStatus.TutorialFinish => TutorialType.Finish,
        _ => TutorialType.Undefined,
    };

    /// <summary>
    /// Several steps can share a scene: 10 leads to the quest menu's top, 11 and 12 both to the
    /// stage selection. BeforeTutorial and numbers without a case of their own go to Login.
    /// </summary>
    static SceneType SceneOf(TutorialType step) => step switch
    {
        TutorialType.DataDownload => SceneType.DataDownload,
        TutorialType.WorldStory => SceneType.TutorialWorldIntroduction,
        TutorialType.Gacha => SceneType.GachaEvent,
        TutorialType.GachaResult => SceneType.GachaTimesResult,
        TutorialType.FavoriteSelect or TutorialType.ChangeName or TutorialType.GetFavoriteCard or TutorialType.NaviConversation =>
            SceneType.TutorialStory,
        TutorialType.MypageSend or TutorialType.QuestFinish => SceneType.MyPage,
        TutorialType.QuestPlay1 => SceneType.QuestMenuTop,
        TutorialType.QuestPlay2 or TutorialType.QuestPlay3 => SceneType.QuestMenuStageSelect,
        TutorialType.BeginnerMission or TutorialType.MissionClear => SceneType.Mission,
        _ => SceneType.Login,
    };

    protected override void OnCreated()
    {
        // The first manager stays and is kept across scene changes; a later one destroys its own
        // node, not the first.
        if (Instance is { } first && first != this) Node.Destroy();
        else DontDestroyWrapper.DontDestroyOnLoad(Node);
    }
}
