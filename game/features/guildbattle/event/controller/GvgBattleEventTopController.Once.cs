/*
 * Decides from the server's flags and two stored records whether the opening, the ceremony or the
 * graduation notice is due. SetupKvsValue has to run first, since it loads the records and starts
 * them afresh for a new event. TopAnimation leads through story, movie and fade, while
 * TopResultAnimation leaves for the result scene; both return whether they took over.
 */
using Duzoru.AssetBundle.Background;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.Common.Transition;
using Duzoru.View.GvgBattleEvent;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgBattleEvent;

// What a player is shown once for each event: the opening, the ceremony, and the notice that her guild's favourite will leave.
public sealed partial class GvgBattleEventTopController
{
    const string BackgroundImageName = "DefaultDaytime";
    const float WhiteFade = 0.3f;

    static readonly Popup<GvgBattleEventGraduatePopup.GvgBattleEventGraduateInitData> Graduation =
        new(GvgBattleEventConfig.GvgBattleEventGraduatePopupName);

    /// <summary>
    /// Remembers opening and ceremony for one event, and told the notice for one event and one
    /// favourite. A change counts only once it is written back with SetData.
    /// </summary>
    GvgBattleEventTopAnimationValue seen = new();
    GvgBattleEventShowGraduatedPopupValue told = new();
    /// <summary>
    /// isAnimation holds from the start of the movie to the end of the fade, and isStartUIAnimation
    /// is set when that is over, or at once without a movie. Before ShowMovie both are false.
    /// </summary>
    bool isStartUIAnimation, isAnimation;

    [Authored] Group whiteFadePrefab = null!;

    bool IsGraduate => getTopRes.guildData != null && GvgBattleEventTopParts.GraduationOf(getTopRes) != null;

    public override void EndConversation(ConversationPopup popup)
    {
        // Talk only opens the conversation; the movie that belongs after it starts from here.
        base.EndConversation(popup);
        ShowMovie();
    }

    void SetupKvsValue(bool isGuildJoined)
    {
        var (id, favorite) = (Info.gvgWarmootMstId, isGuildJoined ? Favorite : 0);
        seen = Kvs.Instance.GetDataSync<GvgBattleEventTopAnimationValue>() ?? seen;
        told = Kvs.Instance.GetDataSync<GvgBattleEventShowGraduatedPopupValue>() ?? told;
        // A record of event 7 read during event 8 is replaced by an empty one, so both animations
        // can play again.
        if (seen.gvgBattleEventMstId != id) Kvs.Instance.SetData(seen = new() { gvgBattleEventMstId = id });
        // The notice is about the favourite, so a guild with another one makes it due again within
        // the same event. Without a guild the favourite isn't compared, and leaving a guild
        // doesn't reset the record.
        if (told.gvgBattleEventMstId != id || (isGuildJoined && told.guildFavoriteQiraMemberMstId != favorite))
            Kvs.Instance.SetData(told = new() { gvgBattleEventMstId = id, guildFavoriteQiraMemberMstId = favorite });
    }

    /// <summary>It counts as seen as soon as it begins.</summary>
    bool TopAnimation()
    {
        // The server's flag and the stored record must both allow it, and the event must not be
        // over.
        if (Phase == GvgBattleScheduleType.After || getTopRes.gvgWarmootUserData?.isTopAnimation != true
            || seen.isTopAnimation) return false;
        seen.isTopAnimation = true;
        Kvs.Instance.SetData(seen);
        // The story needs a guild whose favourite isn't leaving, and at least one line. Otherwise
        // the movie follows directly.
        if (getTopRes.guildData == null || IsGraduate || getTopRes.gvgWarmootStoryMstList is not [_, ..] lines) ShowMovie();
        else Run(AppBackgroundAssetLoader.Instance.LoadAppBackground(BackgroundImageName, background => Talk(lines, background)));
        return true;
    }

    void Talk(GvgWarmootStoryMst[] lines, Sprite? background)
    {
        var story = lines.Select(static line => new ConversationPopup.StoryData
        {
            storyText = line.storyText ?? "", storyNo = line.storyNo, locationType = line.locationType, characterType = line.characterType,
            qiraMemberMstId = line.qiraMemberMstId, emotionType = line.emotionType, voice = line.voice,
        }).ToList();
        OnShowPopup(nameof(ConversationPopup), new ConversationPopup.ConversationPopupData(story, Favorite,
            ConversationPopup.StoryType.Tutorial, 0, PopupView.PopupMaskType.Default, background), null);
    }

    void ShowMovie()
    {
        // Without a resource name there is no movie to wait for, so the other flag is set straight
        // away.
        isAnimation = !string.IsNullOrEmpty(Info.openingResourceName);
        isStartUIAnimation = !isAnimation;
        if (isAnimation) PlayFilm($"movie/login/{Info.openingResourceName}.film", FadeFromWhite);
    }

    void FadeFromWhite()
    {
        // Lies on the transition canvas instead of this screen's own nodes, so it must be
        // destroyed by hand when the fade ends.
        var white = whiteFadePrefab.Make(TransitionCanvas.Instance!.Node);
        white.FadeTo(0, WhiteFade).OnComplete(() =>
        {
            white.Node.Destroy();
            (isStartUIAnimation, isAnimation) = (true, false);
            PlayBgm();
        });
    }

    bool TopResultAnimation()
    {
        // Unlike the opening it needs the event to be over, and a hidden ranking puts it off
        // without marking it as seen.
        var isDue =
            Phase == GvgBattleScheduleType.After && !Info.isHideRankingView && getTopRes.gvgWarmootUserData?.isTopResultAnimation == true;
        if (!isDue || seen.isTopResultAnimation) return false;
        // Written before the scene changes, so that coming back to the top doesn't start it again.
        seen.isTopResultAnimation = true;
        Kvs.Instance.SetData(seen);
        ShowAwarding(isNextSceneBattleEventTop: false);
        return true;
    }

    void ShowAwarding(bool isNextSceneBattleEventTop)
    {
        // These two kinds hand over the ranking of the event, the others that of the members. The
        // unused one of the two is null.
        var isOfGuilds = Kind is GvgBattleEventType.KestraBattle or GvgBattleEventType.GuildBoxGacha;
        GoTo(SceneType.WarMootResultAnimation, new WarMootResultAnimationControllerInitialData(
            isOfGuilds ? null : getTopRes.gvgWarmootRealRankingList, isOfGuilds ? getTopRes.eventRankingData : null,
            isNextSceneBattleEventTop, Info));
    }

    void ShowGraduatedPopup()
    {
        // Only this way looks at the record. The info button calls GraduatedPopup directly and can
        // show the notice again.
        if (IsGraduate && !told.isShowGraduatedPopup) GraduatedPopup();
    }

    void GraduatedPopup()
    {
        if (GvgBattleEventTopParts.GraduationOf(getTopRes) is not { } notice) return;
        // 1 has a title of its own, 2 to 4 share the one for cautions, and any other number, such
        // as 0, gets an empty title.
        var title = (GraduatePeriodType)notice.graduatePeriodType switch
        {
            GraduatePeriodType.Before => GvgBattleEventConfig.GvgBattleEventGraduatePopupTitle_1,
            > GraduatePeriodType.Before and <= GraduatePeriodType.Other => GvgBattleEventConfig.GvgBattleEventGraduatePopupTitle_2_3_4,
            _ => "",
        };
        // The comment carries its line breaks as a backslash and an n, which become real ones
        // here. A missing comment is shown as empty.
        Open(Graduation, new(title, (notice.popupComment ?? "").Replace("\\n", "\n", StringComparison.Ordinal)), () =>
        {
            // Also set when the notice was opened with its button, so it won't come up by itself
            // afterwards.
            told.isShowGraduatedPopup = true;
            Kvs.Instance.SetData(told);
        });
    }
}
