/*
 * Shows the stamp sheet of one stage from a QuestStampDetailPopupData. Show keeps the data, makes
 * the window tall enough, and compares the clear count with the length of the sheet to choose
 * between the next reward's background and the mark of completion. It then fills the sheet and
 * gives each stamp button this popup and its own index, so that a press can be traced back to a
 * cell. The static helpers look up models and pictures through Reward and need no popup.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>
/// Hands on the stamp array as it was given, without a copy; its order is the order of the stamps.
/// </summary>
public sealed class QuestStampDetailPopupData(int clearCount, string stageName, StampRewardListRecord[] stampRewardList)
{
    public int GetClearCount() => clearCount;
    public string GetStageName() => stageName;
    public StampRewardListRecord[] GetStampList() => stampRewardList;
}

/// <summary>A stage's stamp sheet, with a cell for each clear, and above it what the next one gives.</summary>
public sealed class QuestStampDetailPopup : PopupView, IReads<QuestStampDetailPopupData>
{
    const int CellsInALine = 5;
    const float LineHeight = 152;

    QuestStampDetailPopupData initialData = null!;

    /// <summary>Drawn for one line of cells; it grows with more.</summary>
    [Authored] Node window = null!;

    [Authored] Text popupTitleText = null!;
    [Authored] Text descriptionText = null!;
    [Authored] RewardIcon detailIconImage = null!;
    [Authored] Node questStampNextgetBackgroundImage = null!;
    [Authored] Node questStampSheetCompleteParts = null!;
    [Authored] StampSheet sheet = null!;

    public static ItemMstModel? GetItemMst(int id) => new Reward(ObjectType.Item, id).Item;
    [Spare] public static CardMstModel? GetCardMst(int id) => new Reward(ObjectType.Card, id).Card;
    [Spare] public static JobMstModel? GetJobMstModel(int id) => new Reward(ObjectType.Job, id).Job;
    [Spare] public static CostumeMstModel? GetCostumeMst(int id) => new Reward(ObjectType.Costume, id).Costume;
    [Spare] public static CardMstModel? GetFavoriteCardMst(int seriesMstId) => new Reward(ObjectType.Pickup, seriesMstId).Card;
    public static IEnumerator GetSprite(int kind, int id, Action<Sprite?> callback) => new Reward(kind, id).LoadPicture(callback);

    /// <summary>
    /// Reads the data kept by Show, so it can't be asked earlier. An empty sheet counts as
    /// complete, as 0 clears already reach a length of 0.
    /// </summary>
    public bool IsStampComplete() => initialData.GetClearCount() >= initialData.GetStampList().Length;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // With data of another type nothing is changed and base.Show isn't reached, so the popup
        // doesn't open.
        if (data is not QuestStampDetailPopupData given) return;
        initialData = given;
        Reward[] cells = [.. given.GetStampList().Select(static cell => new Reward(cell.objectType, cell.objectId, cell.num))];
        // Whole-number division gives the lines beyond the first: 5 cells add nothing, 6 add 152
        // and 11 add 304. The height is added to the present size, so it counts on the window
        // still being as drawn.
        window.Area!.SizeDelta += new Vector2(0, (cells.Length - 1) / CellsInALine * LineHeight);
        popupTitleText.Content = $"『{given.GetStageName()}』 スタンプ帳";
        questStampNextgetBackgroundImage.Active = !IsStampComplete();
        questStampSheetCompleteParts.Active = IsStampComplete();
        // The clear count is also the index of the next stamp: after 3 clears it is cell 3, the
        // fourth. A full sheet stays on its last cell, and an empty one asks for -1 and gets the
        // default.
        ShowNext(cells.ElementAtOrDefault(Math.Min(given.GetClearCount(), cells.Length - 1)));
        sheet.Show(cells, given.GetClearCount());
        // Follows sheet.Show, because it walks the sheet's cells. Buttons that are inactive are
        // found too, and a cell without one is passed over.
        foreach (var (index, cell) in sheet.Cells.Index()) cell.Node.FindDown<StampIconButton>(inactiveToo: true)?.SetData(this, index);
        base.Show(container, data, action);
    }

    void ShowNext(Reward next)
    {
        detailIconImage.Show(next);
        // A single thing gets no amount; three of it add a second line with ×3 in navy. Cards are
        // told by their description, and whatever has none by its name.
        var amount = next.Count > 1 ? "\n" + TextColorConfig.TextInlineColor.Filled(GetHtmlColor(TextColor.Navy), $"×{next.Count}") : "";
        descriptionText.Content = (next.Card?.Description ?? next.Name) + amount;
    }
}
