using Duzoru.Data.Mst;
using Engine;

namespace Duzoru.Model.Card;

/// <summary>A card that the player may not own: a prize, an offer, a page of the album.</summary>
public sealed partial class CardMstModel(CardMstRecord cardMstRecord)
{
    public const string noneLabel = "なし", attackLabel = "攻撃", recoveryLabel = "回復", supportBuffLabel = "支援";
    public const int MaxLimitBreakCount = CardModel.LimitBreakMaxCount;

    /// <summary>As far as skills grow before any limit is broken.</summary>
    internal const int MaxSkillLevel = 20;

    /// <summary>Looked up when somebody asks for more than the row holds.</summary>
    CardModel card => field ??= CardModelRepository.Instance.GetCardModel(cardMstRecord);

    public CardMstRecord cardMstRecord { get; } = cardMstRecord;

    public int CardMstId => cardMstRecord.id;
    public int QiraMemberMstId => cardMstRecord.qira;
    public int SeriesMstId => cardMstRecord.series;
    public string SeriesName => card.SeriesName;
    public string Name => card.CardName;
    public CardType CardType => card.Type;
    public int Rarity => cardMstRecord.rare;
    public CardAttribute Attribute => card.Attribute;
    public CardRoleType RoleType => card.RoleType;
    public int DeckCost => cardMstRecord.cost;
    public int EvolutionLevel => cardMstRecord.evoLv;
    public int VoiceCount => cardMstRecord.voice;

    public string Description => $"{(card.IsLimitBreakMaterial() ? "" : $"★{Rarity}")}[{SeriesName}]{Name}";

    public static string GetRoleLabel(int roleType) => GetRoleLabel((CardRoleType)roleType);

    public static string GetRoleLabel(CardRoleType roleType)
    {
        switch (roleType)
        {
            case CardRoleType.None: return noneLabel;
            case CardRoleType.Attack: return attackLabel;
            case CardRoleType.Recovery: return recoveryLabel;
            case CardRoleType.SupportBuff or CardRoleType.SupportDebuff: return supportBuffLabel;
            default:
                Log.Warning($"invalid role Type id {roleType}");
                return "";
        }
    }

    // as strong as it gets before its first limit break
    public int GetCardMaxAttackDetail() => card.MaxAttackBasedOnLimitBreak(true);
    public int GetCardMaxDefenceDetail() => card.MaxDeffenceBasedOnLimitBreak(true);
}
