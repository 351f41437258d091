/*
 * Holds what the scenes of the quest menu share: setting up background and sound, moving on to the
 * stages of an area, and showing rewards and announcements. A scene yields SetStage before its own
 * work, as the background and music depend on things that may not be ready yet. Each scene
 * supplies GoBack, which is also where it ends up when it gives up after errors.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.QuestMenu;

/// <summary>
/// What all five scenes of the quest menu do: stand before the map, play its music, and lead on to stages and their news.
/// </summary>
public abstract partial class QuestSceneController : BaseController, IItemDetailPopupEventHandler
{
    protected const string NextSceneName = nameof(SceneType.QuestMenuStageSelect);

    [Authored] Node questTopBackgroundParts = null!;

    protected static IQuestBattleSoundConfig soundQuest => DefaultContainer.Resolve<IQuestBattleSoundConfig>();

    public static void PlaySe(SoundPlayData sound) => SoundManager.Instance?.Play(sound);

    /// <summary>
    /// Area and event travel as initial data, which the next scene takes over in Initialize before
    /// it starts.
    /// </summary>
    public void OnSelectEventQuestBanner(int questAreaMstId, int questEventMstId) =>
        GoTo(NextSceneName, new QuestMenuBaseController.InitialData(questAreaMstId, questEventMstId));

    public void OnOpenItemDetailPopup(int type, int id) => RewardDetailExtension.Show(new(type, id));

    protected static void SetupSound()
    {
        SoundManager.Instance?.LoadCueSheet("login/bgm_quest", isStreamingFiles: true);
        SoundManager.Instance?.LoadCueSheet("login/se_quest_common", isStreamingFiles: false);
        SoundManager.Instance?.LoadCueSheet("login/se_common", isStreamingFiles: false);
    }

    /// <summary>
    /// The canvas gets a copy, so the scene's own node remains its template.
    /// </summary>
    protected void SetBackground() => BackCanvas.Instance?.Add(questTopBackgroundParts.Copy(), null);

    protected IEnumerator SetStage()
    {
        // The order matters: the background waits for the common scene, the cue sheets wait for a
        // ready sound manager, and the music is started only after its sheet was requested.
        if (!IsLoadCommonScene) yield return Wait.Until(static () => IsLoadCommonScene);
        SetBackground();
        // Without a sound manager the pattern doesn't match, so the scene goes on instead of
        // waiting for one.
        if (SoundManager.Instance is { IsReady: false } sounds) yield return Wait.Until(() => sounds.IsReady);
        SetupSound();
        PlayBgm(soundQuest.BgmQuestTop);
    }

    protected void ShowAnnouncement(int announceMstId)
    {
        var page = $"/web/announce/body?announceMstId={announceMstId}&isHideBackButton=1";
        OnShowWebView(CommonWebViewPopupWithTitlePartsName, page, null, "");
    }

    protected override void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors, GoBack);

    /// <summary>The scene's own way back.</summary>
    protected abstract void GoBack();
}
