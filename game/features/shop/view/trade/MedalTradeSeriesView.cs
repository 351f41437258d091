/*
 * Fills the screen of exchange series for one medal. SetView takes the series in list order and
 * lets ButtonOf decide the place of each: a group with a button of its own shows that button, and
 * a series of another group becomes a row copied from the prefab. The medal's count and icon and
 * the note for an empty list come after.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.Data.MedalTrade;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.MedalTrade.MedalTradeConfig;

namespace Duzoru.View.MedalTrade;

/// <summary>A row for each series of members' cards, and one button for each other group.</summary>
public sealed class MedalTradeSeriesView : Component
{
    [Authored] Image medalIconImage = null!;
    [Authored] Text medalCountText = null!;
    [Authored] Node medalTradeSeriesListContent = null!, resultEmpty = null!;
    [Authored] MedalTradeSeriesItem medalTradeSeriesItemPrefab = null!;
    [Authored] MedalTradeSeriesSelectButton costumeSelectButton = null!, itemSelectButton = null!;
    [Authored] MedalTradeSeriesSelectButton materialSelectButton = null!, jobSelectButton = null!;

    public void SetView(List<MedalTradeSeriesData> list, int medalItemMstId, int medalCount)
    {
        // Hidden first, because the loop below only switches buttons on; a group that the list
        // lacks stays hidden.
        foreach (var group in Enum.GetValues<MedalTradeGroup>()) ButtonOf(group)?.Node.Active = false;
        foreach (var series in list)
        {
            // The cast takes any number, and one without a button gives null in ButtonOf, so its
            // series still gets a row. Two series of the same button group share one button, which
            // keeps the id and limit of the later.
            if (ButtonOf((MedalTradeGroup)series.medalTradeGroupMstId) is { } button)
            {
                button.Node.Active = true;
                button.Node.MoveToFront();
                button.SetMedalTradeSeriesMstId(series.medalTradeSeriesMstId);
                button.SetLimitParts(LimitText(series.endTime));
            }
            else
                medalTradeSeriesItemPrefab.Node.Copy(medalTradeSeriesListContent).Get<MedalTradeSeriesItem>()!
                    .SetView(series.medalTradeSeriesMstId, series.name ?? "", series.cardMstModel, LimitText(series.endTime));
        }
        medalCountText.Content = medalCount.Grouped();
        Run(ItemAssetLoader.Instance.LoadItemSSprite(medalItemMstId, medalIconImage.Fit));
        resultEmpty.Active = list.Count == 0;
    }

    MedalTradeSeriesSelectButton? ButtonOf(MedalTradeGroup group) => group switch
    {
        MedalTradeGroup.Costume => costumeSelectButton,
        MedalTradeGroup.Item => itemSelectButton,
        MedalTradeGroup.Material => materialSelectButton,
        MedalTradeGroup.Job => jobSelectButton,
        _ => null,
    };
}
