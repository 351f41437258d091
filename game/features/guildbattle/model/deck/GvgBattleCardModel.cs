using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Battle;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.GvgBattle;

/// <summary>Where a card is: in the hand, still in the deck, or played.</summary>
public enum StatusType { Active = 1, SubActive = 2, Dead = 3 }

/// <summary>A card of the deck that the player fights with, and the skill that it has in her row.</summary>
public sealed class GvgBattleCardModel(GvgBattleCardRecord card, CardMstRecord cardMst, SkillMstRecord skillMst) : IBattleSkillCard
{
    const int LeastSp = 2;

    public int CardDataId => card.cardDataId;
    public int CardMstId => card.cardMstId;
    public string Name => card.name ?? "";
    public int Role => card.roleType;
    public int Rarity => cardMst.rare;
    public int Attribute => cardMst.atr;

    /// <summary>Four stars count only for a card that was born with them.</summary>
    public bool IsRare => Rarity > 4 || Rarity == 4 && cardMst.evoLv == 0;

    public int SkillMstId => card.skillMstId;
    public string SkillName => card.skillName ?? "";
    public int SkillLevel => card.skillLevel;
    public int SkillMaxLevel => card.skillMaxLevel;
    public int RangeType => skillMst.rangeType;

    /// <summary>Without a discount.</summary>
    public int Sp => skillMst.sp;

    int IBattleSkillCard.NeededSp
    {
        get
        {
            GetActuallySp(GvgBattleNow.OwnArt, out var cost, out _);
            return cost;
        }
    }

    public StatusType Status { get => (StatusType)card.status; set => card.status = (int)value; }

    /// <summary>Its place in the order in which the cards are drawn.</summary>
    public int ViewSequence => card.viewSequence;

    public void Use() => Status = StatusType.Dead;
    public void PullFromDeck() => Status = StatusType.Active;

    /// <summary>What playing it costs while the player's guild uses that art.</summary>
    public void GetActuallySp(GvgBattleUserArtModel? artModel, out int actuallySp, out bool isDecreaseTarget)
    {
        isDecreaseTarget = artModel is { isOwnPlaying: true, durationEffectType: DurationEffectType.DecreaseSp }
            && (artModel.durationEffectAttribute == 0 || artModel.durationEffectAttribute == Attribute);
        actuallySp = isDecreaseTarget ? Discounted(Sp, artModel!.durationEffectValue) : Sp;
    }

    public static int Discounted(int sp, int perMille) => Math.Max(LeastSp, (int)MathF.Ceiling((1000 - perMille) * sp / 1000f));
}

public sealed class GvgBattleCardModelFactory : ZephanSingleton<GvgBattleCardModelFactory>
{
    internal RowIndex<CardMstRecord> Cards { get; } = new(row => row.id);
    internal RowIndex<SkillMstRecord> Skills { get; } = new(row => row.skillMstId);

    public GvgBattleCardModel Create(GvgBattleCardRecord card) =>
        new(card, Cards.Find(card.cardMstId) ?? new(), Skills.Find(card.skillMstId) ?? new());
}

public sealed class GvgBattleCardModelRepository : ZephanSingleton<GvgBattleCardModelRepository>
{
    public GvgBattleCardModel? FindByCardDataId(int id) => All(card => card.cardDataId == id).FirstOrDefault();

    public List<GvgBattleCardModel> FindByStatus(StatusType type) => [.. All(card => card.status == (int)type)];

    public List<GvgBattleCardModel> FindByAll() => [.. All(_ => true)];

    /// <summary>With <see cref="StatusType.SubActive"/>, the card that is drawn next.</summary>
    public GvgBattleCardModel? FindLeastViewSequenceByStatusType(StatusType type) => FindByStatus(type).MinBy(card => card.ViewSequence);

    static IEnumerable<GvgBattleCardModel> All(Func<GvgBattleCardRecord, bool> fits) =>
        (GvgBattleDataManager.Instance.gvgBattleCard ?? []).Where(fits).Select(GvgBattleCardModelFactory.Instance.Create);
}
