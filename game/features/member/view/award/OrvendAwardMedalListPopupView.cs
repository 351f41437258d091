/*
 * Builds a list in two levels by copying prefabs. The popup makes one part for each year in the
 * dictionary, each part makes a row for each of its awards, and a row passes its model to the
 * button that opens the details. Nothing here sorts: years and awards appear in the order in which
 * the dictionary and the lists yield them.
 */
using Duzoru.Config.OrvendAward;
using Duzoru.Model.OrvendAward;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.OrvendAward;

/// <summary>The medals of earlier awards, year by year.</summary>
public sealed class OrvendAwardMedalListPopupView : PopupView
{
    public sealed record InitData(Dictionary<int, List<OrvendTopModel>>? orvendTopModelListDict);

    [Authored] Node orvendAwardMedalListYearContainer = null!, orvendAwardMedalListYearPartsPrefab = null!, noneText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData(var years)) return;
        // True for null as well as for an empty dictionary; the loop below takes an empty one in
        // place of null.
        noneText.Active = years is not { Count: > 0 };
        foreach (var (year, awards) in years ?? [])
            orvendAwardMedalListYearPartsPrefab.Copy(orvendAwardMedalListYearContainer).Get<OrvendAwardMedalListYearPartsView>()!
                .SetView(OrvendAwardConfig.OrvendAwardNameShortFormat.Filled(year), awards);
        base.Show(container, data, action);
    }
}

public sealed class OrvendAwardMedalListYearPartsView : Component
{
    [Authored] Text yearTitleText = null!;
    [Authored] Node orvendAwardMedalListContainer = null!, orvendAwardMedalListPartsPrefab = null!;

    public void SetView(string yearTitle, List<OrvendTopModel> orvendTopModelList)
    {
        yearTitleText.Content = yearTitle;
        foreach (var award in orvendTopModelList)
            orvendAwardMedalListPartsPrefab.Copy(orvendAwardMedalListContainer).Get<OrvendAwardMedalListPartsView>()!.SetView(award);
    }
}

/// <summary>One award's row. Its medal is kept back until the outcome is final.</summary>
public sealed class OrvendAwardMedalListPartsView : Component
{
    [Authored] Dictionary<OrvendType, Sprite> orvendMedalSpriteList = [];
    [Authored] Image orvendMedalImage = null!;
    [Authored] OrvendAwardMedalListDetailButton detailButton = null!;
    [Authored] Node calculatingBadge = null!;

    public void SetView(OrvendTopModel orvendTopModel)
    {
        var (medal, tint) = orvendTopModel.IsFinish ? (orvendTopModel.OrvendType, TextColor.White) : (OrvendType.None, TextColor.Gray);
        Node.Name = $"Award{orvendTopModel.OrvendMstId}";
        // The indexer throws for a missing key, so the authored sprites need an entry for None and
        // for each type that a finished award can have.
        orvendMedalImage.Sprite = orvendMedalSpriteList[medal];
        orvendMedalImage.Color = GetRgbColor(tint);
        calculatingBadge.Active = !orvendTopModel.IsFinish;
        // The button goes by the same IsFinish, so medal, badge and button agree.
        detailButton.SetOrvendTopModel(orvendTopModel);
    }
}
