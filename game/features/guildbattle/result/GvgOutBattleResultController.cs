/*
 * Runs the screen that follows a battle. Initialize takes the battle's id, OnStarted runs Enter,
 * and Enter waits for the common scene before it requests the result. The answer starts Show,
 * which fills the views, waits for both figures, gives the verdict, and then plays poses, voice
 * and any rank-up popup. Show also stores the answer in resultModel, from which OnShowPopup later
 * builds the detail popup.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.GvgOutBattle;
using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using Duzoru.View.GvgOutBattle;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgOutBattle;

/// <summary>How one battle ended, acted out by the two guilds' favourites.</summary>
public sealed class GvgOutBattleResultController : BaseController
{
    public sealed record InitialData(int gvgDataId, int battleNum) : BaseInitialData;

    public enum ResultType { Win = 1, Lose = 2, Draw = 3 }

    public const string CueSheetNameFormat = MemberVoices.voiceCueSheetNameFormat, CueNameFormat = MemberVoices.voiceCueNameFormat;

    const int CostumeMstId = 1, VoiceWinNumber = 15, VoiceLoseNumber = 6, ResultLayer = 3;
    /// <summary>
    /// In seconds: Pause comes before and after the verdict, Cheer before the rank-up popup, and
    /// LongestDressing limits the wait for the figures.
    /// </summary>
    const float Pause = 0.5f, Cheer = 1.8f, LongestDressing = 5;

    static readonly Popup<GvgBattleLogPopupView.InitialData> LogPopup = new("BattleLogPopup");
    static readonly Popup<GvgOutBattleDetailPopupView.InitialData> DetailPopup = new("GvgResultDetailPopup");
    static readonly Popup<GvgRankUpPopupView.InitialData> RankUpPopup = new("GvgRankUpPopup");

    int gvgDataId = 21789;
    GvgOutBattleResultModel? resultModel;

    [Authored] Node backgroundTemplate = null!;
    [Authored] SkeletonAvatar skeletonAvatar = null!;
    [Authored] SkeletonAvatar skeletonEnemyAvatar = null!;
    [Authored] GvgOutBattleResultPartsView gvgResultParts = null!;
    [Authored] GvgOutBattleRankingPartsView gvgResultRankingParts = null!;
    [Authored] GvgOutBattleEarnedPartsView earned = null!;
    [Authored] SoundPlayData rankUpSound = null!;

    /// <summary>
    /// Show calls StartTransitionInAnimation itself, once the result has been put into the views.
    /// </summary>
    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData battle) gvgDataId = battle.gvgDataId;
        else Log.Warning("No such params");
    }

    public override void PlayBgm() => PlayBgm(DefaultContainer.Resolve<ICommonBgmConfig>().BgmGvgResult);

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // The log needs only the battle's id and can open at once; the details do nothing until
        // Show has stored a result. Rankings missing from the answer become empty records, so the
        // popup needn't expect null.
        if (pagePopupName == LogPopup.Name) Open(LogPopup, new(gvgDataId, isInGame: false));
        else if (pagePopupName == DetailPopup.Name && resultModel is { } result)
            Open(DetailPopup, new(result.gvgMvpRank ?? new(), result.selfRank ?? new(), result.gvgResult?.selfRankUserName));
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        // Going back is routed through this method too, so the figures are hidden on either way
        // out.
        skeletonAvatar.Node.Active = skeletonEnemyAvatar.Node.Active = false;
        base.OnTransitionSceneStart(sceneName);
    }

    /// <summary>Never back into the battle.</summary>
    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.GvgOutBattleTop);

    protected override void OnStarted() => Run(Enter());

    IEnumerator Enter()
    {
        Run(SetBackground(backgroundTemplate.Copy(), null));
        yield return Wait.Until(static () => IsLoadCommonScene);
        GvgOutBattleResultModelRepository.Instance.GetGvgBattleResultModel(gvgDataId, result => Run(Show(result)), GiveUp);
    }

    IEnumerator Show(GvgOutBattleResultModel result)
    {
        // The repository calls back only when gvgResult is there, which is what allows the
        // null-forgiving operator here.
        var record = (resultModel = result).gvgResult!;
        gvgResultParts.Init(record);
        gvgResultRankingParts.Init(record);
        earned.Init(result.Rewards);
        SetupVoice(record.selfFavoriteQiraMember);
        StartTransitionInAnimation();

        // a figure that never comes doesn't hold the verdict back
        var (dressing, waited) = (2, 0f);
        skeletonEnemyAvatar.isLeft = true;
        // Each finished Setup takes one off dressing, so 2 falls to 0 when both figures are ready.
        // If one never reports, the wait below ends once waited exceeds 5.
        skeletonAvatar.Setup(record.selfFavoriteQiraMember, CostumeMstId, () => dressing--);
        skeletonEnemyAvatar.Setup(record.enemyFavoriteQiraMember, CostumeMstId, () => dressing--);
        yield return Wait.Until(() => dressing == 0 || (waited += World.Delta) > LongestDressing);
        yield return Wait.Seconds(Pause);
        gvgResultParts.SetWinLoseResult();
        yield return Wait.Seconds(Pause);
        // A draw is neither a win nor a loss: at 500 to 500 both figures get false and play
        // "GvgLose", and the voice is the losing one.
        Act(skeletonAvatar, result.IsWin());
        Act(skeletonEnemyAvatar, result.IsLose());
        // Stop running voices first; the other way round, this would cut off the line that is
        // about to start.
        MemberVoices.StopAll();
        PlayVoice(record.selfFavoriteQiraMember, result.IsWin() ? VoiceWinNumber : VoiceLoseNumber);
        if (result.ReachedRank == 0) yield break;
        yield return Wait.Seconds(Cheer);
        SoundManager.Instance?.Play(rankUpSound);
        Open(RankUpPopup, new(result.ReachedRank));
    }

    static void Act(SkeletonAvatar avatar, bool hasWon)
    {
        // Show goes on after its time limit, so a figure may still be unfinished here; it is then
        // left alone.
        if (!avatar.isSetuped || !avatar.Node.Active) return;
        avatar.SetBlankStateForAllLayer();
        // The pose plays on ResultLayer, so that layer gets full weight after the others have been
        // blanked.
        avatar.SetAnimatorLayerWeight(ResultLayer, 1);
        avatar.EyeOther();
        avatar.AnimatorPlay(hasWon ? "GvgVictory" : "GvgLose", ResultLayer, 0);
    }
}
