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

    protected override IEnumerable<MedalTradeModel> Arrange(List<MedalTradeModel> offers) =>
        offers.OrderByDescending(static offer => offer.Priority);

    protected override void UpdateView(MedalTradeShelf shelf)
    {
        var title = Series.Name ?? "";
        switch ((MedalTradeGroup)Series.MedalTradeGroupMstId)
        {
            case MedalTradeGroup.Costume: medalTradeOtherItemView.SetCostumeView(shelf, title); break;
            case MedalTradeGroup.Item: medalTradeOtherItemView.SetItemView(shelf, title); break;
            case MedalTradeGroup.Material: medalTradeOtherItemView.SetMaterialView(shelf, title); break;
            case MedalTradeGroup.Job: medalTradeOtherItemView.SetJobView(shelf, title); break;
        }
    }
}
