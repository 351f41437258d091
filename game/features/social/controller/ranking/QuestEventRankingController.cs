/*
 * Shows the ranking of one quest event and lets the player choose a band, turn pages, switch the
 * row display and visit a profile. Begin checks the entry data, builds the band labels and asks
 * for the first list; CreateRankingList later looks up its heading in those labels. Band and page
 * changes send a changed copy of initialData through GetRankingData. Only a successful answer
 * makes that copy the current state and redraws the list.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Config.Ranking;
using Duzoru.Controller.Profile;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Ranking;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Common;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.Ranking;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Ranking;

/// <summary>The coaches of a quest event by their points: around the player, or band by band of its rewards.</summary>
public sealed class QuestEventRankingController : SocialController, IPagingEventHandler, ICommonListViewChangeEventHandler,
    IQuestRankingEventEventHandler
{
    /// <summary>What is on show. The history keeps it, so that the player comes back to the same page.</summary>
    /// <param name="nowQuestRankingMstId">A band, <see cref="OwnRank"/> or <see cref="Beyond"/>.</param>
    public sealed record InitialData(int questEventMstId, int nowQuestRankingMstId = OwnRank, int nowPage = 1) : BaseInitialData;

    /// <summary>
    /// Both share one number space with the real band ids, as keys of the labels and in the
    /// request. A real band with the id 0 or -1 would overwrite or be overwritten in the labels.
    /// </summary>
    public const int OwnRank = 0, Beyond = -1;
    public const string RankingUpdateTimeTextFormat = "※ランキングは{0}分毎に更新されます(最終更新日時 {1})";
    public const string FilterTypeSelfRankText = "自分", FilterTypeOtherRankTextFormat = "{0}〜{1}位", FilterTypeLastRankTextFormat = "{0}位〜";
    public const string ModalCalcMessageNotSummary = "ランキング集計中です", ModalCalcMessageNotPlay = "獲得Ptを獲得していないため集計されません";

    static readonly Popup<QuestRankingEventRankFilterPopup.InitData> FilterPopup = new("QuestRankingEventFilterPopup");

    OrderedDictionary<int, string> rankingFilterTextList = [];
    /// <summary>
    /// Null when the entry data was missing or of another type, despite the declaration; Begin
    /// tests for that before it uses it. Later it holds the state of the list on show.
    /// </summary>
    InitialData initialData = null!;
    bool isViewCard = true;

    [Authored] Text eventTitleText = null!, rankingFilterText = null!, rankingUpdateTimeText = null!;
    [Authored] RowList rankingScrollView = null!;
    [Authored] PagingPartsView pagingPartsView = null!;

    /// <summary>Those in sight.</summary>
    List<QuestRankingPlayerParts> Rows => rankingScrollView.Node.FindAllDown<QuestRankingPlayerParts>();

    /// <param name="bands">Each one's last rank, by its id, in their order.</param>
    public static OrderedDictionary<int, string> SetFilterTextList(IEnumerable<(int Id, int Last)> bands)
    {
        // Entries stay in the order they are added, so the player's own rank leads and the open
        // end closes the list.
        var labels = new OrderedDictionary<int, string> { [OwnRank] = FilterTypeSelfRankText };
        // A band begins one past the last rank of the band before it, so the bands must come with
        // rising last ranks. Last ranks of 1, 10 and 100 give 1位, 2〜10位, 11〜100位 and finally
        // 101位〜.
        var start = 1;
        foreach (var (id, last) in bands)
        {
            labels[id] = start == last
                ? last.Grouped() + "位"
                : FilterTypeOtherRankTextFormat.Filled(start.Grouped(), last.Grouped());
            start = last + 1;
        }
        // Without bands start is still 1, and this entry reads 1位〜.
        labels[Beyond] = FilterTypeLastRankTextFormat.Filled(start.Grouped());
        return labels;
    }

    public override void Initialize(BaseInitialData data) => initialData = (data as InitialData)!;

    public void ChangePage(int page) => GetRankingData(initialData with { nowPage = page }, OnError);

    public void OnChangeView()
    {
        // The flag is kept because rows filled later read it in CreateRankingList; the loop
        // reaches only the rows in sight now.
        isViewCard = !isViewCard;
        foreach (var row in Rows) row.ChangeDisplay(isViewCard);
    }

    /// <summary>
    /// The page goes back to 1, since a page number of the old band says nothing about the new one.
    /// </summary>
    public void OnChangeFilter(PopupView popupView, int rankingEventMstId) =>
        OnHidePopup(popupView, () => GetRankingData(initialData with { nowQuestRankingMstId = rankingEventMstId, nowPage = 1 }, OnError));

    public void OnVisitProfile(int targetUserId) => VisitProfile(targetUserId, isSelfProfile: targetUserId == NubboUserInfo.UserId);

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == FilterPopup.Name) Open(FilterPopup, new(rankingFilterTextList, initialData.nowQuestRankingMstId));
        else base.OnShowPopup(pagePopupName, action);
    }

    protected override IEnumerator? Begin()
    {
        if (initialData == null)
        {
            Log.Warning("[QuestEventRankingController] InitialData is null.");
            OnShowOkPopup("ランキングが見つかりませんでした", OnTransitionSceneBackStart, null);
            return null;
        }
        var eventId = initialData.questEventMstId;
        eventTitleText.Content = QuestEventMstModelRepository.Instance.GetOne(eventId)?.Name ?? "";
        // Only rows of the type Ranking are bands, and their Value is the last rank. The order of
        // the repository is used as it comes, and the labels depend on it.
        rankingFilterTextList = SetFilterTextList(QuestRankingMstModelRepository.Instance.GetListByQuestEventMstId(eventId)
            .Where(static row => row.Type == (int)QuestRankingMstModel.QuestRankingType.Ranking)
            .Select(static band => (band.QuestRankingMstId, band.Value)));
        // The first request gets GiveUp for its errors, the later ones OnError, because only they
        // have a list on screen to stay with.
        GetRankingData(initialData, GiveUp);
        GreetWith(RankingConfig.entryVoiceId);
        return null;
    }

    /// <summary>Filter and pager follow with the answer: after a refusal they still tell what the list is.</summary>
    void GetRankingData(InitialData wanted, Errors refused) =>
        StartAsyncCoroutine(FeatureApi.Ask<InitialData, QuestOutBattleApi.GetRankingDataRes>(wanted,
            static (asked, done, failed) =>
                QuestOutBattleApi.GetRankingData(asked.nowQuestRankingMstId, asked.questEventMstId, asked.nowPage, done, failed),
            answer =>
            {
                // Has to happen before CreateRankingList, which reads band and page from
                // initialData and not from the answer.
                UpdateQueueData(initialData = wanted);
                CreateRankingList(answer);
            }, refused));

    void CreateRankingList(QuestOutBattleApi.GetRankingDataRes response)
    {
        // A missing list counts as an empty one.
        var rows = response.rankingDataList ?? [];
        var isOwn = initialData.nowQuestRankingMstId == OwnRank;
        // A band id without a label gives an empty heading, not an exception.
        rankingFilterText.Content = rankingFilterTextList.GetValueOrDefault(initialData.nowQuestRankingMstId, "");
        rankingUpdateTimeText.Content = RankingUpdateTimeTextFormat.Filled(response.calcInterval,
            response.lastModified.ToString("MM/dd HH:mm", CultureInfo.InvariantCulture));
        pagingPartsView.SetData(response.maxPage, isSkipButton: false, initialData.nowPage, isInputText: true);
        // An empty list around the player is explained by her having no points, an empty band by a
        // count that is still running.
        rankingScrollView.EmptyText = isOwn ? ModalCalcMessageNotPlay : ModalCalcMessageNotSummary;
        // Holds back LoadData during the slide: rows filled before its end only get their data and
        // load together when it is over. Rows filled afterwards load at once, since both lambdas
        // share this variable. As a local it starts at false again for the next answer.
        var hasEntered = false;
        rankingScrollView.Show(rows, (QuestRankingPlayerParts row, QuestOutBattleApi.RankingDataRecord coach) =>
        {
            row.SetData(coach, isViewCard);
            if (hasEntered) row.LoadData();
        });
        rankingScrollView.SlideIn(() =>
        {
            hasEntered = true;
            foreach (var row in Rows) row.LoadData();
        });
    }
}
