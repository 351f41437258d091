/*
 * Carries the chosen stage and the favourite counts into the start confirmation, and the chosen
 * deck back out. The view writes UseDeckId whenever it settles on a deck; until then, or with no
 * deck, it is UnSelectNum. SetData has to come before the popup is shown, as the view refuses to
 * open without a stage.
 */
using Duzoru.Config.QuestMenu;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

public sealed class QuestMenuStartConfirmPopupData
{
    /// <summary>
    /// Follows the order of the stage's deckModelList. It may be shorter: the view reads a missing
    /// entry as 0.
    /// </summary>
    int[] favoriteQiraMemberCounts = [];

    public StageSelectButtonInfo? StageSelectInfo { get; private set; }
    public int UseDeckId { get; private set; } = QuestMenuConfig.UnSelectNum;

    public void SetData(StageSelectButtonInfo info) => StageSelectInfo = info;
    public void SetUseDeckID(int deckDataId) => UseDeckId = deckDataId;

    /// <summary>For each deck, how many of its cards show one of the player's favourites.</summary>
    public void SetFavoriteQiraMemberCounts(int[] counts) => favoriteQiraMemberCounts = counts;

    public int[] GetFavoriteQiraMemberCounts() => favoriteQiraMemberCounts;
}
