/*
 * Shows a card's name, level, count and deck badge, and a frame that marks it. The frame follows a
 * flag that holds its next state, not its present one. OnStarted uses the first of these states,
 * and each later call of OnSetCardSelectFrameImage toggles the frame.
 */
using Duzoru.EventHandler.MemberLibrary;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>A card that can be marked. Its tap asks nothing of the scene.</summary>
public sealed class GuildManagementFavoriteQiraMemberCard : BaseButton<IMemberViewEventHandler>
{
    /// <summary>What the frame will show next.</summary>
    bool isCardSelect;

    [Authored] Node cardSelectFrameImage = null!, setDeckBadgeImage = null!;
    [Authored] Text cardSelectIconValueText = null!, levelValueText = null!, nameText = null!;

    public int CardId { get; private set; }

    public void Init(int cardId, string name, string consonant) => (CardId, nameText.Content) = (cardId, name);

    public void OnSetCardSelectFrameImage()
    {
        // Apply first, then flip: the first call hides the frame and leaves true, the second shows
        // it and leaves false.
        cardSelectFrameImage.Active = isCardSelect;
        isCardSelect = !isCardSelect;
    }

    public void SetCardSelectCountValueText(int cardSelectCountValue) => cardSelectIconValueText.Content = $"{cardSelectCountValue}";
    public void SetDeckBadgeImage(bool isSetDeckBadge) => setDeckBadgeImage.Active = isSetDeckBadge;

    public void SetLevelValueText(string? levelValueString, string? levelMaxValueString)
    {
        // Only a null level is refused, and the label then keeps its text; a null maximum just
        // leaves nothing after the slash.
        if (levelValueString == null) Log.Error("数値が存在しない");
        else levelValueText.Content = $"{levelValueString}/<color='#FFE401'>{levelMaxValueString}</color>";
    }

    /// <summary>
    /// Shares the level's label, so whichever of the two is called last is what shows.
    /// </summary>
    public void SetLimitBreakCountValueText(string? limitBreakCountValueString, string? limitBreakCountMaxValueString) =>
        SetLevelValueText(limitBreakCountValueString, limitBreakCountMaxValueString);

    protected override void OnStarted() => OnSetCardSelectFrameImage();
}
