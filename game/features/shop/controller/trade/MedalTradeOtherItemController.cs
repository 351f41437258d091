/*
 * Lists the offers that aren't members' cards, highest priority first. The base class filters,
 * pages and handles the trades; this class gives the order and, by the group of the series, picks
 * the view method that fits the goods. Costumes and material need their master data looked up
 * first, while the other two groups are drawn from the offers alone.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.MedalTrade;
using Duzoru.View.MedalTrade;
using Engine;
using static Duzoru.Config.MedalTrade.MedalTradeConfig;

namespace Duzoru.Controller.MedalTrade;

/// <summary>Costumes, items, material or rings, by their priority.</summary>
public sealed class MedalTradeOtherItemController : MedalTradeBaseController
{
    [Authored] MedalTradeOtherItemView medalTradeOtherItemView = null!;

    protected override MedalTradeListView View => medalTradeOtherItemView;

    /// <summary>
    /// The sort is stable, so offers of equal priority keep the order in which they came.
    /// </summary>
    protected override IEnumerable<MedalTradeModel> Arrange(List<MedalTradeModel> offers) =>
        offers.OrderByDescending(static offer => offer.Priority);

    protected override void UpdateView(List<MedalTradeModel> shown, int held)
    {
        var view = medalTradeOtherItemView;
        var title = Series.Name ?? "";
        // A lazy query: it runs when a repository reads it, and not at all for the Item and Job
        // groups.
        var ids = shown.Select(static offer => offer.ObjectId);
        // A group without a case leaves the view as it was, so a new group needs its own branch
        // here.
        switch ((MedalTradeGroup)Series.MedalTradeGroupMstId)
        {
            case MedalTradeGroup.Costume:
                var costumes = CostumeMstModelRepository.Instance.GetByCostumeIdList(ids);
                view.SetCostumeView(shown, costumes, title, medalItemMstId, held, nowPage, maxPageNum, PageUnit);
                break;
            case MedalTradeGroup.Material:
                var cards = CardMstModelRepository.Instance.GetByCardMstIdList(ids);
                view.SetMaterialView(shown, cards, title, medalItemMstId, held, nowPage, maxPageNum, PageUnit);
                break;
            case MedalTradeGroup.Item: view.SetItemView(shown, title, medalItemMstId, held, nowPage, maxPageNum, PageUnit); break;
            case MedalTradeGroup.Job: view.SetJobView(shown, title, medalItemMstId, held, nowPage, maxPageNum, PageUnit); break;
        }
    }
}
