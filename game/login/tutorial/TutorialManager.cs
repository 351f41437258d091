using System.Collections;
using Duzoru.Config.Login;
using Duzoru.Model.User;
using Duzoru.Net.Http.Tutorial;
using LumoCommon;
using LumoCommon.Core.Common;

namespace Duzoru.Manager.Tutorial;

/// <summary>Knows the step that a new player has come to. The server leads: nothing here counts steps.</summary>
public sealed class TutorialManager : SceneSingleton<TutorialManager>
{
    /// <summary>As the server numbers them. There is no sixth.</summary>
    public enum TutorialType
    {
        Undefined = -1, BeforeTutorial = 0, DataDownload = 1, WorldStory = 2, Gacha = 3, GachaResult = 4, FavoriteSelect = 5, ChangeName = 7,
        GetFavoriteCard = 8, MypageSend = 9, QuestPlay1 = 10, QuestPlay2 = 11, QuestPlay3 = 12, QuestFinish = 13, BeginnerMission = 14,
        MissionClear = 15, NaviConversation = 16, Finish = 99,
    }

    static TutorialType currentTutorialType = TutorialType.Undefined;

    public static void ResetCurrentTutorialType() => currentTutorialType = TutorialType.Undefined;

    public void AgreeLegalDocument(TutorialType step) => currentTutorialType = step;

    /// <summary>Asks the server only where the player's data don't tell.</summary>
    public IEnumerator AsyncGetNowTutorial(Action<TutorialType> callback, Action? onError)
    {
        if (currentTutorialType == TutorialType.Undefined) currentTutorialType = CheckUserDataStatus();
        if (currentTutorialType == TutorialType.Undefined)
        {
            var failed = false;
            yield return TutorialApi.GetNextTutorialMstId(answer => currentTutorialType = (TutorialType)answer!.nextTutorialMstId, _ => failed = true);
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

    public IEnumerator AsyncIsTutorial(Action<bool> callback) => AsyncGetNowTutorial(step => callback(step != TutorialType.Finish), onError: null);

    public static TutorialType CheckUserDataStatus() => (LoginConstConfig.GameStatus?)UserModelRepository.Instance.GetOwn()?.GameStatus switch
    {
        LoginConstConfig.GameStatus.Initial => TutorialType.BeforeTutorial,
        LoginConstConfig.GameStatus.Normal => TutorialType.Finish,
        _ => TutorialType.Undefined,
    };

    protected override void OnCreated()
    {
        if (Instance is { } first && first != this) Node.Destroy();
        else DontDestroyWrapper.DontDestroyOnLoad(Node);
    }
}
