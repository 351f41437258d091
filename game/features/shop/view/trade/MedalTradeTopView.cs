/*
 * Builds a row for each medal by copying the prefab, and works out from the server's clock whether
 * the row also tells the time that is left.
 */
using Duzoru.Config.MedalTrade;
using Duzoru.Model.Item;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.MedalTrade;

/// <summary>A row for each medal.</summary>
public sealed class MedalTradeTopView : Component
{
    [Authored] Node medalListContent = null!;
    [Authored] MedalTradeMedalListParts medalListPartsPrefab = null!;

    public void SetView(List<ItemModel> medalItemModelList)
    {
        foreach (var medal in medalItemModelList)
        {
            var limit = MedalTradeConfig.LimitText(medal.EndTime);
            var left = medal.EndTime - ServerTime.Now;
            // Days counts whole days, so 3 days and 23 hours is 3 and still passes a base of 3. A
            // medal with an empty limit text is never counted as ending soon.
            var endsSoon = limit != "" && left.Days <= MedalTradeConfig.AfterLimitBaseDay;
            medalListPartsPrefab.Node.Copy(medalListContent).Get<MedalTradeMedalListParts>()!.SetView(
                medal.ItemMstId, medal.Name, medal.Count, medal.Description, limit,
                endsSoon ? MedalTradeConfig.ExtractionTimeLimit(left) : "");
        }
    }
}
