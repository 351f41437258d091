/*
 * Shows one page of a ranking, chosen by type, mode and page number. Begin settles the event's
 * kind, the first state and the player's guild, and then loads. A tap makes a changed copy of the
 * shown state and gives it to SetView, which asks the server, or covers the list at once if the
 * ranking needs a guild the player lacks. With the answer the copy becomes the shown state, and
 * ShowRanking picks a list or a notice.
 */
using System.Collections;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.GvgBattleEvent;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Data.GvgWarmoot;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.Model.Guild;
using Duzoru.Model.GvgBattleEvent;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.GvgBattleEvent;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.Controller.Ranking;

/// <summary>The event's rankings of members and guilds: page by page, or around the own guild.</summary>
public sealed class GvgBattleEventRankingController : GvgBattleEventListController, IPagingEventHandler,
    IGvgBattleEventRankingTypeButtonEventHandler
{
    /// <param name="objectId">The kind of event. Below 0 the player is coming back, to the ranking and page of the other fields.</param>
    public sealed record InitialData(int objectId = -1, GuildBattleEventRankingType guildBattleEventRankingType = default,
        GuildBattleEventRankingMode guildBattleEventRankingMode = default, int currentPageNum = 0) : BaseInitialData;

    static readonly Popup<GvgBattleEventRankingTypePopupParts.InitData> TypePopup = new(nameof(GvgBattleEventRankingTypePopupParts));

    /// <summary>
    /// Null when the screen was opened without data of this type; Begin then starts as for a new
    /// visit, with the stored kind.
    /// </summary>
    InitialData? initialData;
    /// <summary>
    /// The copies made from it keep the objectId below 0, so a state handed to UpdateQueueData
    /// reads in Begin as a return.
    /// </summary>
    InitialData shown = new(-1, GuildBattleEventRankingType.Event, GuildBattleEventRankingMode.All, 1);
    /// <summary>
    /// Null before the answer and also for a player without a guild, so SetView must wait for the
    /// answer to tell these apart.
    /// </summary>
    GuildDataModel? selfGuildDataModel;
    int maxPageCount = 1, eventType;

    [Authored] GvgBattleEventRankingParts gvgBattleEventRankingParts = null!;

    GvgBattleEventRankingParts Parts => gvgBattleEventRankingParts;

    public override void Initialize(BaseInitialData data) => initialData = data as InitialData;

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // This popup needs the current type and the event's kind, which only this controller has.
        if (pagePopupName == TypePopup.Name) Open(TypePopup, new(shown.guildBattleEventRankingType, eventType), action);
        else base.OnShowPopup(pagePopupName, action);
    }

    public void ChangePage(int page)
    {
        // With three pages, 0 and 4 do nothing. Until an answer brings a page count, only page 1
        // can be asked for.
        if (page >= 1 && page <= maxPageCount) SetView(shown with { currentPageNum = page });
    }

    public void OnClickGvgBattleEventRankingTypeButton(GuildBattleEventRankingType guildBattleEventRankingType, PopupView popupView)
    {
        OnHidePopup(popupView, null);
        // Another ranking may have fewer pages, so the count starts over at 1.
        SetView(shown with { guildBattleEventRankingType = guildBattleEventRankingType, currentPageNum = 1 });
    }

    public void OnClickGvgBattleEventRankingModeButton(GuildBattleEventRankingMode guildBattleEventRankingMode) =>
        SetView(shown with { guildBattleEventRankingMode = guildBattleEventRankingMode, currentPageNum = 1 });

    public void SetView() => SetView(shown);

    protected override IEnumerator Begin()
    {
        // A player coming back carries -1 and no kind, so it is read from the store, as it is for
        // 0; with nothing stored it is 0.
        eventType =
            initialData is { objectId: > 0 and var kind } ? kind : Kvs.Instance.GetDataSync<GvgWarmootValue>()?.gvgWarmootEventType ?? 0;
        // A return restores its ranking and page. A new visit starts with page 1 of all, of the
        // members in a WarMoot and of the event otherwise: objectId 1 gives Member, 2 gives Event.
        Head(initialData is { objectId: < 0 } left ? left
            : eventType != (int)GvgBattleEventType.WarMoot ? shown
            : shown with { guildBattleEventRankingType = GuildBattleEventRankingType.Member });

        // without the player's guild, the part of a ranking around it would tell her that she has none
        var isAnswered = false;
        // A refusal leaves isAnswered false, so Begin stops at the wait below and the error popup
        // offers the way back.
        Run(GuildDataModelRepository.Instance.GetGuildDataModel(guild => (selfGuildDataModel, isAnswered) = (guild, true), null,
            errors => OnShowErrorPopup(errors, OnTransitionSceneBackStart, null)));
        yield return Wait.Until(() => isAnswered);
        SetView();
        // SetView only starts its request, so the greeting doesn't wait for the ranking.
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(
            user => Greet(user.FavoriteQiraMember1, entryVoiceId), OnShowErrorPopup);
    }

    /// <summary>Tabs and heading follow with the answer: after a refusal they still tell what the list is.</summary>
    void SetView(InitialData wanted)
    {
        var (_, type, mode, _) = wanted;
        // The guild ranking needs the player's guild in both modes, the others only around
        // herself. Member with Self and no guild ends here, Member with All goes on.
        if (selfGuildDataModel == null && (mode == GuildBattleEventRankingMode.Self || type == GuildBattleEventRankingType.Guild))
        {
            // No request follows, so the tabs have to change here.
            Head(wanted);
            Cover(GvgBattleEventRankingParts.ModalType.NoGuild);
            return;
        }
        Run(FeatureApi.Ask(wanted.currentPageNum,
            (page, done, refused) => GvgBattleEventApi.GetRanking((int)type, (int)mode, page, done, refused),
            (GvgBattleEventApi.GetRankingRes answer) =>
            {
                // Comes before ShowRanking, which reads type, mode and page from shown.
                Head(wanted);
                UpdateQueueData(wanted);
                ShowRanking(answer);
            }, OnShowErrorPopup));
    }

    void Head(InitialData state)
    {
        shown = state;
        Parts.ActivateRankingModeTab(state.guildBattleEventRankingMode);
        Parts.SetHeader(true, GetGuildBattleEventRankingTypeLabel(state.guildBattleEventRankingType));
    }

    void ShowRanking(GvgBattleEventApi.GetRankingRes answer)
    {
        var (_, type, mode, page) = shown;
        var isOfMembers = type == GuildBattleEventRankingType.Member;
        // An answer without a tally leaves the last page count in force. A count of 0 is raised to
        // 1, so that page 1 can still be asked for.
        if (answer.gvgWarmootRankingManagementData is { } tally)
        {
            maxPageCount = Math.Max(tally.maxPageNo, 1);
            Parts.SetLastUpdateTimeText(tally.updatedTime);
        }
        // The order decides: a hidden ranking stays covered even if rows came with it, and rows
        // win over the notices. Without rows, the members around the player get UnderRank40, and
        // every other ranking gets Calc.
        if (answer.gvgWarmootInfo?.isHideRankingView == true) Cover(GvgBattleEventRankingParts.ModalType.HideRanking);
        else if (isOfMembers && answer.gvgWarmootMemberRankingList is [_, ..])
            Parts.SetList(answer, type, mode, QiraMemberMstModelRepository.Instance.GetWithoutGraduated(), selfGuildDataModel,
                page, maxPageCount);
        else if (!isOfMembers && answer.gvgWarmootRankingList is [_, ..] guilds) ShowGuilds(guilds);
        else if (isOfMembers && mode == GuildBattleEventRankingMode.Self) Cover(GvgBattleEventRankingParts.ModalType.UnderRank40);
        else Cover(GvgBattleEventRankingParts.ModalType.Calc);
    }

    void ShowGuilds(GvgBattleEventRankingDataRecord[] rows)
    {
        var (_, type, mode, page) = shown;
        // Sorted before the other lists are made from it, because the view gets favourites, ranks
        // and times as lists matched by position. Guilds of equal rank keep the order of the
        // answer.
        var guilds = GvgBattleEventRankingModelFactory.Instance.CreateList(rows).OrderBy(RankOf).ToList();
        var favorites = guilds.ConvertAll(static guild => QiraMemberMstModelRepository.Instance.GetByQiraMemberId(guild.QiraMemberMstId));
        // Shows the first and third slot, so Times must give at least three.
        var times = guilds.Select(static guild => EventViewing.Times(guild.GvgTimeType)).Select(static slots => $"{slots[0]} / {slots[2]}");
        Parts.SetList(type, mode, guilds, favorites, guilds.ConvertAll(RankOf), [.. times], selfGuildDataModel,
            page, maxPageCount);

        // The guild ranking goes by the rank among guilds with the same favourite, and the sorting
        // and the shown number both use it.
        int RankOf(GvgBattleEventRankingModel guild) =>
            type == GuildBattleEventRankingType.Guild ? guild.GuildFavoriteMemberRanking : guild.Ranking;
    }

    void Cover(GvgBattleEventRankingParts.ModalType modal)
    {
        Parts.Clear();
        Parts.SetModal(modal, LastBattleTime);
        // ShowRanking may have set the time just before, so it is hidden last.
        Parts.HideLastUpdateTimeText();
    }
}
