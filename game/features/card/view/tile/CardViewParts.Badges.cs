using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

public sealed partial class CardViewParts
{
    const int QuestBadge = 0, GvgBadge = 1;

    static readonly Color defaultCardBonusColor = Color.White;

    /// <summary>Of a bonus that isn't counted where the card stands.</summary>
    static readonly Color cardBonusDisableColor = Color.Parse("#7b7b7b");

    [Authored] Node leaderCardBadgeParts = null!, subDeckBadgeParts = null!;

    /// <summary>For the quest event, for the guilds' event.</summary>
    [Authored] BadgeTurns cardBonusBadges = null!;

    /// <summary>A list hands the same one to all its tiles, so that the player's stock is read once.</summary>
    public EvolutionCheck? Evolution { get; set; }

    public bool IsEvolution() => CardModel != null && (Evolution ?? new()).CanEvolve(CardModel);
    public void SetEvolutionBadgeImage(bool isEvolutionBadge) => evolutionBadgeParts.Active = isEvolutionBadge && IsEvolution();
    public void SetSubDeckBadgeImage(bool isSubDeckBadge) => subDeckBadgeParts.Active = isSubDeckBadge;

    /// <summary>The leader can't be lost anyway: it has a badge of its own in the same place. The card itself stays as it is.</summary>
    public void SetProtectBadgeImage(bool isSetProtect)
    {
        var isLeader = CardModel?.IsLeaderCard() == true;
        leaderCardBadgeParts.Active = isLeader;
        protectBadgeParts.Active = isSetProtect && !isLeader;
    }

    /// <summary>For a card in its place, where also the leader shows its protection.</summary>
    public void SetProtect(bool isProtect)
    {
        CardModel?.IsProtect = isProtect;
        protectBadgeParts.Active = isProtect;
    }

    /// <summary>Where a card is only looked at.</summary>
    public void HideLockBadges() => leaderCardBadgeParts.Active = protectBadgeParts.Active = false;

    /// <summary>What a list shows of a card that can't be given away.</summary>
    public void ShowLocks(bool isGrayout, bool isDisableProtectBadge)
    {
        SetProtectBadgeImage(!isDisableProtectBadge && CardModel!.IsProtect);
        SetGrayout(isGrayout && CardModel!.IsLocked);
    }

    public void SetLeftTopBadgeImage(bool isDeck, bool isHomeCard) => ShowLeftTopBadges(isDeck, isHomeCard);
    public void ResetLeftTopBadgeImage() => leftTopBadges.Begin();

    // in a deck these show whether they count or not; two take turns once one of the operations below has begun them
    public void SetQuestEventCardBonusBadgeImage(bool isActive, bool isDeck) => ShowBonus(QuestBadge, isActive || isDeck);
    public void SetGvgCardBonusBadgeImage(bool isActive, bool isDeck) => ShowBonus(GvgBadge, isActive || isDeck);

    public void SetCardBonusBadgeTween()
    {
        foreach (var badge in cardBonusBadges.Shown) SetCardBonusBadgeColor(badge);
        cardBonusBadges.Begin();
    }

    /// <param name="isActive">Whether the card's quest bonus is the one that counts. If not, it's grey beside the guilds' badge.</param>
    public void SetMainDeckCardBonusBadgeTween(bool isActive)
    {
        if (cardBonusBadges.Shown.Length < 2) return;
        PaintBonus(cardBonusBadges[QuestBadge], counts: isActive);
        cardBonusBadges.Begin();
    }

    public void SetCardBonusBadgeColor(Image badge) => PaintBonus(badge, counts: !IsSubDeck());
    public void ReloadCardBonusBadgeTween() => cardBonusBadges.Begin();
    public void ResetCardBonusBadgeImage() => SetCardBonusBadgeTween();
    public void OnCompleteCardBonusBadgeTween() => cardBonusBadges.Next();

    void ShowBonus(int badge, bool isShown)
    {
        cardBonusBadges.Show(badge, isShown);
        SetCardBonusBadgeColor(cardBonusBadges[badge]);
    }

    static void PaintBonus(Image badge, bool counts)
    {
        badge.Color = counts ? defaultCardBonusColor : cardBonusDisableColor;
        // gold that is only darkened turns brown
        badge.Material = counts ? null : badge.Material ?? new Material(Look.Find("Grey")!);
    }
}
