/*
 * Builds the list of series for one tab from the model repositories, either crystal-paid or
 * ticket-paid, and later removes those that have ended. Both Instantiate methods go through Build,
 * which loads all gachas and pickups, hands each series its own share, and adds the notes at the
 * end. SetGachaBase and SetTicketGachaBase decide whether a series is shown and fill its view. The
 * offers list is what the later calls work on: expiry, the check for an empty tab, and pausing or
 * resuming the pickups.
 */
using Duzoru.Config.Gacha;
using Duzoru.Model.Card;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The series of one tab, one below the other. Once built, it only loses those that end.</summary>
public sealed class GachaBaseContentGroup : Component
{
    [Authored] Node gachaBasePrefab = null!, ticketgachaBasePrefab = null!, cardIntroductionPartsPrefab = null!, notesScrollView = null!;
    [Authored] Node lawInfoParts = null!;

    readonly List<GachaSeriesView> offers = [];
    /// <summary>
    /// Filled by Build and kept, because CheckDateTime looks up end dates in it long after.
    /// </summary>
    List<GachaModel> gachaModelListAll = [];

    public void InstantiateGachaBase(IEnumerable<GachaSeriesModel> gachaSeriesModelList, string? gachaTopNoticeMessage)
    {
        // Crystal series are narrowed to the gachas of the series' own member, so several entries
        // can share one series id. Ticket series take all gachas of the id.
        Build(gachaSeriesModelList, gachaTopNoticeMessage, (series, gachas, pickups) =>
            SetGachaBase(series, gachas.FindAll(gacha => gacha.QiraMemberMstId == series.QiraMemberMstId), pickups));
        lawInfoParts.Active = true;
        // Done after Build, so that the offers it adds are already in place.
        lawInfoParts.MoveToFront();
    }

    public void InstantiateTicketGachaBase(IEnumerable<GachaSeriesModel> gachaSeriesModelList, string? gachaTopNoticeMessage)
    {
        Build(gachaSeriesModelList, gachaTopNoticeMessage, (series, gachas, pickups) => SetTicketGachaBase(series, pickups, gachas));
        lawInfoParts.Active = false;
    }

    public void CheckDateTime()
    {
        // FindAll returns a new list, which is why offers can shrink inside the loop. The first
        // gacha of a series decides for the whole. A series without any gives null, which is not
        // true, and stays.
        foreach (var ended in offers.FindAll(offer => GachasOf(offer.SeriesMstId).FirstOrDefault()?.IsEndGacha() == true))
        {
            offers.Remove(ended);
            ended.Node.Destroy();
        }
    }

    public bool IsGacha() => offers.Count > 0;

    /// <summary>
    /// Ticket offers fail the cast and are passed over, as they have no timer.
    /// </summary>
    public void StopAllPickupTransition() => offers.ForEach(static offer => (offer as GachaBase)?.StopTimer());
    public void StartAllPickupTransition() => offers.ForEach(static offer => (offer as GachaBase)?.ResetTimer());

    void Build(IEnumerable<GachaSeriesModel> all, string? notice, Action<GachaSeriesModel, List<GachaModel>, List<GachaPickupModel>> add)
    {
        // Must be loaded before the loop, since GachasOf searches this list.
        gachaModelListAll = GachaModelRepository.Instance.GetAll();
        // A lookup gives an empty sequence for an unknown id, so a series without pickups needs no
        // special case.
        var pickups = GachaPickupModelRepository.Instance.GetAll().ToLookup(static pickup => pickup.GachaSeriesMstId);
        foreach (var series in all) add(series, GachasOf(series.GachaSeriesMstId), [.. pickups[series.GachaSeriesMstId]]);
        SetNotesScrollView(notice);
    }

    void SetGachaBase(GachaSeriesModel series, List<GachaModel> gachas, List<GachaPickupModel> pickups)
    {
        // what is no pair is there only as long as draws are left of it
        if (gachas is not ([_, _] or [{ DrawsLeft: > 0 }, ..])) return;
        var offer = Add<GachaBase>(gachaBasePrefab, series);
        // Sets the series and member ids on the offer, which AddCardViews later reads from it.
        offer.InitializeView(series, gachas);
        if (series.ViewType == ViewType.Birthday) AddBirthdayViews(offer, series);
        else
        {
            // Posters are added before cards, and the list order is the order of rotation. A
            // MultiSimpleView series gets no card views, so without a first resource name its
            // pickup area stays hidden.
            if (series.PickupFirstResourceName != "") AddPosters(offer, series, pickups);
            if (series.ViewType != ViewType.MultiSimpleView) AddCardViews(offer, gachas[0], pickups);
        }
        // Comes after all views are added, as it hides the area for a count of 0 and otherwise
        // shows the first view.
        offer.InitPickupList(offer.CardIntroductionPartsViewList.Count);
    }

    void AddBirthdayViews(GachaBase offer, GachaSeriesModel series)
    {
        // Without a birthday entry no view is added at all, not even the member's card.
        if (GachaBirthdayModelRepository.Instance.GetByQiraMemberMstId(series.QiraMemberMstId) is not { } birthday) return;
        AddNewCardIntroductionPartsView(offer).InitializeBirthdayView(offer, series, birthday);
        if (CardOf(birthday.ObjectId) is { } card) AddNewCardIntroductionPartsView(offer).SetFavoriteView(offer, card);
    }

    void AddPosters(GachaBase offer, GachaSeriesModel series, List<GachaPickupModel> pickups)
    {
        // Given three pickups, SimpleView takes the first, MultiSimpleView takes all three, and
        // any other type gets one poster for the series itself. The cut is made before the card
        // lookup, so a SimpleView whose first card is unknown shows none.
        if (series.ViewType is not (ViewType.MultiSimpleView or ViewType.SimpleView))
            AddNewCardIntroductionPartsView(offer).InitializeView(offer, series);
        else
            foreach (var pickup in pickups.Take(series.ViewType == ViewType.SimpleView ? 1 : pickups.Count))
                if (CardOf(pickup.ObjectId) is { } card) AddNewCardIntroductionPartsView(offer).SimpleInitializeView(offer, series, card);
    }

    void AddCardViews(GachaBase offer, GachaModel gacha, List<GachaPickupModel> pickups)
    {
        // A rate-up for the favourite member ignores the series' pickups and takes the cards
        // listed for that series and member.
        if (!gacha.IsFavoriteMemberRateUp)
        {
            foreach (var pickup in pickups)
                if (CardOf(pickup.ObjectId) is { } card) AddNewCardIntroductionPartsView(offer).SetPickupView(offer, card, pickup);
            return;
        }
        foreach (var hers in GachaPickupCardModelRepository.Instance.GetGachaPickupCardModel(offer.SeriesMstId, offer.QiraMemberMstId))
            if (CardOf(hers.ObjectId) is { } card) AddNewCardIntroductionPartsView(offer).SetFavoriteView(offer, card);
    }

    CardIntroductionPartsView AddNewCardIntroductionPartsView(GachaBase offer)
    {
        var view = cardIntroductionPartsPrefab.Copy(offer.CardIntroductionParent).Get<CardIntroductionPartsView>()!;
        // Views start hidden; InitPickupList shows the first and each transition the next.
        view.Node.Active = false;
        offer.CardIntroductionPartsViewList.Add(view);
        return view;
    }

    void SetTicketGachaBase(GachaSeriesModel series, List<GachaPickupModel> pickups, List<GachaModel> gachas)
    {
        // A series is left out if it has no gachas, or if the item that pays for its first one is
        // not in the repository.
        if (gachas.Count == 0 || ItemModelRepository.Instance.GetByItemMstId(gachas[0].PayItemId) is not { } ticket) return;
        var offer = Add<TicketGachaBase>(ticketgachaBasePrefab, series);
        offer.InitPickupList(pickups.Count);
        // Needed by CheckDateTime, which finds the gachas of an offer by this id.
        offer.SeriesMstId = series.GachaSeriesMstId;
        offer.SetHeadingText(series.Name);
        offer.SetGachaButtons(gachas, ticket);
        offer.SetGachaDetail(series.Description);
        offer.SetAnnounceUrl(series.AnnounceUrl);
        offer.SetTicketNumberText(ticket.Count);
        // The card row is set up just for series with pickups; InitPickupList has already hidden
        // its area otherwise.
        if (pickups.Count == 0) return;
        offer.SetPickupList([.. pickups.Select(static pickup => pickup.ObjectId)]);
        // both arrows, wherever the row begins
        offer.GachaCoverFlowPool.SetArrows(pickups.Count > 1);
        offer.GachaCoverFlowPool.GachaCoverFlow.Init(pickups.Count);
    }

    void SetNotesScrollView(string? text)
    {
        // Null adds no notes, while an empty text still adds the view.
        if (text != null) notesScrollView.Copy(Node).Get<GachaNoteScrollView>()!.SetGachaNoteScrollView(text);
    }

    T Add<T>(Node template, GachaSeriesModel series) where T : GachaSeriesView
    {
        var offer = template.Copy(Node).Get<T>()!;
        offer.Node.Name = $"Series{series.GachaSeriesMstId}";
        // Registered as soon as it is copied, so expiry and pausing cover it.
        offers.Add(offer);
        return offer;
    }

    List<GachaModel> GachasOf(int seriesMstId) => gachaModelListAll.FindAll(gacha => gacha.GachaSeriesMstId == seriesMstId);

    /// <summary>
    /// Null for an id without master data; callers then skip that card.
    /// </summary>
    static CardMstModel? CardOf(int cardMstId) => CardMstModelRepository.Instance.GetByCardMstId(cardMstId);
}
