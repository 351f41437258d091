/*
 * Shows guilds by points, page by page, and lets the player switch mode, band, period and page.
 * Begin loads the player's own guild first, since the opening band depends on it, and then calls
 * SetView. The switches copy the shown state, change what was chosen and pass the copy to SetView,
 * which asks the server. Only Show replaces the shown state, so a refused request leaves list,
 * header and history in step with each other.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Controller.Guild;
using Duzoru.Controller.Profile;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Ranking;
using Duzoru.Model.Guild;
using Duzoru.Model.Ranking;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Ranking;
using Duzoru.View.Common;
using Duzoru.View.Ranking;
using Engine;
using Zephan.Http;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.Controller.Ranking;

/// <summary>The guilds of a band by their points of the day, week or month.</summary>
public sealed class GuildRankingController : SocialController, IGuildRankingButtonEventHandler, IRankingGuildDetailEventHandler,
    IRankingGuildMasterEventHandler, IPagingEventHandler
{
    /// <summary>What is on show. The history keeps it, so that the player comes back to the same page.</summary>
    public sealed record InitialData(GuildRankingPeriodType guildRankingPeriodType, GuildRankingMode guildRankingMode,
        GuildRankType guildRankType, int currentPageNum) : BaseInitialData;

    static readonly Popup<GuildRankingRankPopupParts.InitData> BandPopup = new(nameof(GuildRankingRankPopupParts));
    static readonly Popup<GuildRankingPeriodPopupParts.InitData> PeriodPopup = new(nameof(GuildRankingPeriodPopupParts));

    /// <summary>
    /// Null when the scene was entered without a state of this type; Begin then starts from the
    /// defaults in shown, with the player's own band.
    /// </summary>
    InitialData? initialData;
    InitialData shown = new(GuildRankingPeriodType.Day, GuildRankingMode.All, GuildRankType.S, minPageNo);
    /// <summary>
    /// Null before Begin has its answer; after that, null means that the player is in no guild.
    /// </summary>
    GuildDataModel? selfGuildDataModel;
    /// <summary>
    /// Upper bound for ChangePage, taken from the last successful answer. Until there is one, only
    /// the first page passes the check.
    /// </summary>
    int maxPageCount = minPageNo;

    [Authored] GuildRankingParts guildRankingParts = null!;

    /// <summary>
    /// Null without a guild, which stays distinct from NoRank, the value of a guild that has no
    /// rank yet.
    /// </summary>
    GuildRankType? OwnRank => (GuildRankType?)selfGuildDataModel?.GuildRank;

    /// <summary>A guild without a rank is listed with the lowest.</summary>
    GuildRankType OwnBand => OwnRank == GuildRankType.NoRank ? GuildRankType.E : OwnRank ?? shown.guildRankType;

    public override void Initialize(BaseInitialData data) => initialData = data as InitialData;

    public void OnGuildRankingModeButton(GuildRankingMode guildRankingMode)
    {
        // Self jumps to the player's own band, other modes keep the band shown. The page number is
        // carried over, and Show later takes the one that the answer names.
        var band = guildRankingMode == GuildRankingMode.Self ? OwnBand : shown.guildRankType;
        SetView(shown with { guildRankingMode = guildRankingMode, guildRankType = band });
    }

    /// <summary>
    /// The lambda reads shown when it runs, not when the button is pressed. Another band is another
    /// list with its own page count, so it begins at the first page.
    /// </summary>
    public void OnGuildRankButton(GuildRankType guildRank, PopupView? popupView) =>
        OnHidePopup(popupView, () => SetView(shown with { guildRankType = guildRank, currentPageNum = minPageNo }));

    public void OnGuildRankingTypeButton(GuildRankingPeriodType guildRankingPeriodType, PopupView? popupView) =>
        OnHidePopup(popupView, () => SetView(shown with { guildRankingPeriodType = guildRankingPeriodType, currentPageNum = minPageNo }));

    public void ChangePage(int page)
    {
        // A page outside the range is dropped without a message or a request.
        if (page >= minPageNo && page <= maxPageCount) SetView(shown with { currentPageNum = page });
    }

    public void OnVisitGuild(int guildDataId) => GoTo(AppDefine.SceneType.GuildTop, new GuildTopController.InitialData(guildDataId));
    public void OnVisitProfile(int targetUserId) => VisitProfile(targetUserId);

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == BandPopup.Name) Open(BandPopup, new(shown.guildRankType), action);
        else if (pagePopupName == PeriodPopup.Name) Open(PeriodPopup, new(shown.guildRankingPeriodType), action);
        else base.OnShowPopup(pagePopupName, action);
    }

    protected override IEnumerator Begin()
    {
        // A null guild is a valid answer, so null can't also stand for a missing one; this flag
        // tells the two apart.
        var isKnown = false;
        yield return GuildDataModelRepository.Instance.GetGuildDataModel(own => (selfGuildDataModel, isKnown) = (own, true), null, GiveUp,
            isSetKvs: false);
        // Going on here would take a failed request for a player without a guild.
        if (!isKnown) yield break;
        guildRankingParts.IsJoinGuild = selfGuildDataModel != null;
        // A state from the history wins over the own band. Only this first request leads back to
        // the previous scene after a refusal, as there is no list yet to stay on.
        SetView(initialData ?? shown with { guildRankType = OwnBand }, OnTransitionSceneBackStart);
        GreetWith(entryVoiceId);
    }

    /// <summary>Tabs and header follow with the answer: after a refusal they still tell what the list is.</summary>
    void SetView(InitialData wanted, Action? afterRefusal = null)
    {
        var (period, mode, band, page) = wanted;
        // Without a guild there is no own list to ask for, so the notice is shown at once and no
        // request goes out.
        if (mode == GuildRankingMode.Self && selfGuildDataModel == null) Show(wanted, [], GuildRankingParts.ModalType.NoGuild);
        else
        {
            StartAsyncCoroutine(AsyncGetGuildRanking(period, mode, page, band, answer =>
            {
                // Has to be set before Show, which hands it to the pager. A count above maxPageNo
                // is cut down to that limit.
                maxPageCount = Math.Min(answer.maxPageNo, maxPageNo);
                var guilds = GuildRankingModelFactory.Instance.CreateList(answer.guildRankingDataList);
                // The page that the server names replaces the wanted one, so that history, pager
                // and places fit the guilds received. The sort is stable: guilds with equal points
                // keep the server's order.
                Show(wanted with { currentPageNum = answer.pageNo }, [.. guilds.OrderByDescending(static guild => guild.Point)],
                    GuildRankingParts.ModalType.Calc);
            }, errors => OnShowErrorPopup(new NubboResError { reason = errors?.FirstOrDefault()?.ToString() }, afterRefusal, null)));
        }
    }

    /// <summary>
    /// The enums travel as their integers, so renumbering a member changes what the server is asked
    /// for.
    /// </summary>
    static IEnumerator AsyncGetGuildRanking(GuildRankingPeriodType period, GuildRankingMode mode, int pageNum, GuildRankType rank,
        Action<RankingApi.GuildRankingRes> onSuccess, Errors onError) =>
        FeatureApi.Ask(pageNum, (page, done, refused) => RankingApi.GuildRanking((int)period, (int)mode, page, (int)rank, done, refused),
            onSuccess, onError);

    void Show(InitialData state, List<GuildRankingModel> guilds, GuildRankingParts.ModalType whenEmpty)
    {
        var (period, mode, band, page) = shown = state;
        var isAll = mode == GuildRankingMode.All;
        UpdateQueueData(state);
        guildRankingParts.ActivateRankingModeTab(mode);
        // In Self mode the label follows the guild's real rank, so a guild with NoRank is labelled
        // as such although its list is that of band E. Without a guild the band of the state steps
        // in.
        var letter = GuildConfig.GetGuildRankLabel(isAll ? band : OwnRank ?? band);
        guildRankingParts.SetHeader(isAll ? GuildRankHeadingAll : GuildRankHeadingSelf, letter, isAll, GetGuildRankingTypeLabel(period));
        // Places are counted, not received: if maxViewCount were 20, page 3 with 5 guilds would
        // get 41 to 45. Guilds with equal points still get different places.
        List<int> places = [.. Enumerable.Range((page - 1) * maxViewCount + 1, guilds.Count)];
        guildRankingParts.SetList(mode, guilds, selfGuildDataModel, places, page, maxPageCount);
        if (guilds.Count == 0) guildRankingParts.SetModal(whenEmpty);
    }
}
