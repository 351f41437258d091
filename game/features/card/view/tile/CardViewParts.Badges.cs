using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

public sealed partial class CardViewParts
{
    /// <summary>Of a bonus that isn't counted where the card stands.</summary>
    static readonly Color cardBonusDisableColor = Color.Parse("#7b7b7b");

    [Authored] Node protectBadgeParts = null!;
    [Authored] Node leaderCardBadgeParts = null!;
    [Authored] Node evolutionBadgeParts = null!;
    [Authored] Node subDeckBadgeParts = null!;

    /// <summary>In a deck, on the home screen.</summary>
    [Authored] BadgeTurns leftTopBadges = null!;

    /// <summary>For the quest event, for the guilds' event.</summary>
    [Authored] BadgeTurns cardBonusBadges = null!;

    public void SetSubDeckBadgeImage(bool isSubDeckBadge) => subDeckBadgeParts.Active = isSubDeckBadge;

    public void SetLeftTopBadgeImage(bool isDeck, bool isHomeCard) => leftTopBadges.Show(Color.White, isDeck, isHomeCard);

    /// <param name="counts">Off where such a bonus isn't counted, as in sub decks.</param>
    public void SetCardBonusBadges(bool isQuestEvent, bool isGvgEvent, bool counts = true) =>
        cardBonusBadges.Show(counts ? Color.White : cardBonusDisableColor, isQuestEvent, isGvgEvent);

    /// <summary>The leader can't be lost anyway: it has a badge of its own in the same place.</summary>
    public void SetProtectBadgeImage(bool isProtect)
    {
        var isLeader = CardModel?.IsLeaderCard() == true;
        leaderCardBadgeParts.Active = isLeader;
        protectBadgeParts.Active = isProtect && !isLeader;
    }

    /// <summary>For all cards of a list together, so that their badges change in step.</summary>
    public void ResetBadgeTurns()
    {
        leftTopBadges.Begin();
        cardBonusBadges.Begin();
    }

    void ShowBadges(CardModel? card, bool canEvolve = false)
    {
        SetProtectBadgeImage(card is { IsProtect: true });
        SetLeftTopBadgeImage(card?.IsDeck() == true, card?.IsHomeCard() == true);
        SetCardBonusBadges(false, false);
        evolutionBadgeParts.Active = canEvolve;
        subDeckBadgeParts.Active = false;
    }
}
