using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A card in a <see cref="CardViewList"/>. Unlike a tile it keeps its card, and is handed its picture.</summary>
public sealed partial class CardView : CardFace
{
    bool isCardSelect;

    public void Init(CardModel cardModel, CardInfoType cardInfoType)
    {
        Become(cardModel);
        ChangeView(cardInfoType);
        SetProtectBadgeImage(cardModel.IsProtect);
        evolutionBadgeParts.Active = false;
        SetLeftTopBadgeImage(cardModel.IsDeck(), cardModel.IsLeaderCard());
    }

    /// <summary>Its highest strengths are those with all limits broken, and of a skill it tells only the level.</summary>
    public void ChangeView(CardInfoType cardInfoType)
    {
        if (CardModel is not { } card) return;
        (cardPartsLeftTest.Content, cardPartsRightTest.Content) = (cardInfoType, CardInfo.SkillOf(card, cardInfoType)) switch
        {
            (CardInfoType.MaxAttackPower, _) => CardInfo.MaxAttack(card.MaxAttack),
            (CardInfoType.MaxDefencePower, _) => CardInfo.MaxDefence(card.MaxDefence),
            (_, { } skill) => ("", skill.Exists ? $"Lv.{skill.Level,3}/{skill.MaxLevel}" : CardSkill.None),
            _ => CardInfo.Of(card, cardInfoType, isSubDeck: false),
        };
    }

    public void SetCardImage(Sprite? sprite) => ShowPicture(sprite);

    public void SetProtectBadgeImage(bool isProtect) => protectBadgeParts.Active = isProtect;
    public void SetLimitBreakIcon(bool isActive) => cardLimitImage.Active = isActive;
    public void SetLeftTopBadgeImage(bool isDeck, bool isLeaderCard) => ShowLeftTopBadges(isDeck, isLeaderCard);

    /// <summary>For a template that marks the card by itself: the first call hides the mark, the second shows it, and so on.</summary>
    public void OnSetCardSelectFrameImage()
    {
        cardSelectParts.Active = isCardSelect;
        isCardSelect = !isCardSelect;
    }
}
