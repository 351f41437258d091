using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QiraMember;
using Duzoru.View.Battle;

namespace Duzoru.Model.QuestBattle;

/// <summary>Where a card is: in the hand, still in the deck, or played.</summary>
public enum StatusType { Active = 1, SubActive = 2, Dead = 3 }

public enum RoleType { Attack = 1, Recovery = 2, Buff = 3, Debuff = 4 }

public enum RangeType { Single = 0, Multi = 1 }

/// <summary>A card of the deck that the player took into the battle, with its quest skill.</summary>
public sealed class QuestBattleCardModel(QuestBattleCardRecord card, CardMstRecord cardMst, SkillMstRecord skillMst) : IBattleSkillCard
{
    public int CardDataId => card.cardDataId;
    public int CardMstId => card.cardMstId;
    public QiraTeamId TeamId => (QiraTeamId)cardMst.team;
    public string Name => cardMst.name ?? "";
    public int Rarity => cardMst.rare;
    public int Attribute => cardMst.atr;
    public int MaxAttack => cardMst.maxAtk;
    public RoleType Role => (RoleType)card.roleType;

    public int SkillMstId => skillMst.skillMstId;
    public string SkillName => skillMst.name ?? "";
    public int SkillLevel => card.skillLevel;
    public int SkillMaxLevel => card.skillMaxLevel;
    public RangeType RangeType => (RangeType)skillMst.rangeType;
    public int Sp => skillMst.sp;
    int IBattleSkillCard.NeededSp => Sp;

    public StatusType Status { get => (StatusType)card.status; set => card.status = (int)value; }

    /// <summary>Its place in the order in which the cards are drawn.</summary>
    public int ViewSequence => card.viewSequence;

    /// <summary>Four stars count only for a card that was born with them.</summary>
    public bool isRare => Rarity > 4 || Rarity == 4 && cardMst.evoLv == 0;

    public void Use() => Status = StatusType.Dead;
    public void PullFromDeck() => Status = StatusType.Active;
}
