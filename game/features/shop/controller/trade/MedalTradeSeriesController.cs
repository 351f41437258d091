/*
 * Lists the series in which the chosen medal can be traded and leads on to the offers of one. The
 * base class loads the offers and calls Show, which groups them by series and drops series with
 * nothing valid to trade. Selecting one opens the member card screen or the screen for other
 * goods, passing both ids along.
 */
using Duzoru.Data.MedalTrade;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.Model.Card;
using Duzoru.Model.MedalTrade;
using Duzoru.View.MedalTrade;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.MedalTrade.MedalTradeConfig;

namespace Duzoru.Controller.MedalTrade;

/// <summary>The series in which one medal can be traded.</summary>
public sealed class MedalTradeSeriesController : MedalTradeSceneController, IMedalTradeSeriesEventHandler
{
    /// <param name="medalItemMstId">The medal to trade.</param>
    public sealed record InitialData(int medalItemMstId) : BaseInitialData;

    [Authored] MedalTradeSeriesView medalTradeSeriesView = null!;

    int medalItemMstId = Nothing;

    protected override bool KnowsItsSubject => medalItemMstId != Nothing;

    /// <summary>
    /// Data of another kind, or none, gives Nothing, and Load then turns back to the top screen.
    /// </summary>
    public override void Initialize(BaseInitialData data) => medalItemMstId = (data as InitialData)?.medalItemMstId ?? Nothing;

    public void OnSeriesSelect(int medalTradeSeriesMstId)
    {
        var series = MedalTradeSeriesMstModelRepository.Instance.GetBySeriesMstId(medalTradeSeriesMstId);
        var scene = IsOfMembers(series) ? SceneType.MedalTradeMemberCard : SceneType.MedalTradeOtherItem;
        // Checked again on the tap, because a series may have run out since the list was drawn.
        if (series.IsValid) GoTo(scene, new MedalTradeBaseController.InitialData(medalTradeSeriesMstId, medalItemMstId));
        else Say(LimitAlertText);
    }

    protected override void Show(List<MedalTradeModel> offers)
    {
        // A lookup gives an empty group for an unknown key where a dictionary would throw, so a
        // series without offers simply fails the test below.
        var bySeries = offers.Where(offer => offer.MedalId == medalItemMstId).ToLookup(static offer => offer.SeriesMstId);
        // Groups ascend, and priority descends within each: series of group 1 with priorities 9
        // and 5 come before one of group 2 with priority 10.
        var listed =
            from series in MedalTradeSeriesMstModelRepository.Instance.GetAll()
            let own = bySeries[series.MedalTradeSeriesMstId].ToList()
            where series.IsValid && own.Exists(static offer => offer.IsValid)
            orderby series.MedalTradeGroupMstId, series.Priority descending
            select new MedalTradeSeriesData(series, IsOfMembers(series) ? CoverOf(own) : null);
        medalTradeSeriesView.SetView([.. listed], medalItemMstId, Held(medalItemMstId));
    }

    static bool IsOfMembers(MedalTradeSeriesMstModel series) => series.MedalTradeGroupMstId == (int)MedalTradeGroup.MemberCard;

    /// <summary>The favourite's card, or else any.</summary>
    CardMstModel? CoverOf(List<MedalTradeModel> offers)
    {
        // The list is never empty here, as Show calls this for series with at least one valid
        // offer. Without a card of the favourite the pick is random, so the cover can differ each
        // time.
        var cover = offers.Find(offer => offer.QiraMemberMstId == userModel.FavoriteQiraMember1) ?? offers[World.Dice.Next(offers.Count)];
        return CardMstModelRepository.Instance.GetByCardMstId(cover.ObjectId);
    }
}
