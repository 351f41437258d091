using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.Battle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Character;

// Influences become hits, and hits become effects, numbers and sounds.
public sealed partial class GvgCharacterActionView
{
    const float miniDamageScale = 1.2f, largeDamageScale = 1.8f, ChestHeight = 1.1f, EffectSize = 0.8f;

    /// <summary>What an act does to one member, or to the statue if there is no target.</summary>
    sealed record Hit(GvgCharacterActionView? Target, AttackPattern Pattern, int Value, bool Killed, AttributeType Attribute, int Grade)
    {
        public bool IsSkill { get; init; } = true;
        public int HpVariationIndex { get; set; } = -1;
        public bool IsSpent { get; set; }
    }

    sealed record Deed(Vector3 Place, List<Hit> Main, List<Hit> Rest);

    static BattleResourceManager Resources => BattleResourceManager.Instance!;
    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;

    GvgBattleCharacterStatusPartsView? Bar => GvgBattleUiManager.Instance?.StatusPartsList.FindByUserId(UserId);

    public static int ConvertCardRarityToEffectTriggerNum(int cardRarity) => Math.Clamp(cardRarity - 2, 1, 3);

    public static Node? GetSkillEffectObj(AttributeType type, int grade) => Array.Find(Resources.SkillEffect,
        effect => effect.Name == $"CommonPunch{(type == AttributeType.Void ? "None" : type)}{grade:00}");

    public static Node GetBuffDebuffEffectObj(int actionValue, AttackPattern attackPattern, bool isBoth) =>
        (actionValue > 0 ? Resources.BuffEffect : Resources.DebuffEffect)[isBoth ? 2 : attackPattern == AttackPattern.BuffDF ? 1 : 0];

    public void ActionCheck(GvgBattleUserActInfluenceOrganizedData organizedData, GvgBattleGuildMemberModel actor,
        GvgBattleSiegeMode siegeMode)
    {
        var main = organizedData.MainInfluence;
        var action = ((AttackPattern)main.InfluenceData!.actionFlag, siegeMode == GvgBattleSiegeMode.Siege, main.TargetCharacter) switch
        {
            (AttackPattern.Attack, true, null) => GvgActionInfo.ActionPlayerSiegeAttack,
            (AttackPattern.Attack, false, not null) => GvgActionInfo.ActionPlayerAttack,
            (AttackPattern.Heal, _, _) => GvgActionInfo.ActionPlayerRecovery,
            (AttackPattern.BuffAT or AttackPattern.BuffDF, _, _) => GvgActionInfo.ActionPlayerBuffDebuff,
            _ => GvgActionInfo.None,
        };
        if (action == GvgActionInfo.None || !Node.ActiveInTree) return;
        Enqueue(action, new Deed(main.TargetPosition, [.. organizedData.MainInfluenceList.Select(Interpret)],
            [.. organizedData.SubInfluenceList.SelectMany(static list => list).Select(Interpret)]));
    }

    public void InterpretArtInfluenceData(GvgBattleArtInfluenceData influenceData, GvgBattleStageCharacterData targetCharacter)
    {
        if ((AttackPattern)influenceData.actionFlag is not (>= AttackPattern.Attack and <= AttackPattern.BuffDF and var pattern)) return;
        Enqueue(GvgActionInfo.ActionPlayerArtEffect,
            new Hit(targetCharacter.charActionView, pattern, influenceData.actionValue, Killed: false, AttributeType.Void, Grade: 3));
    }

    /// <summary>From now on the target's gauge waits for the hit.</summary>
    Hit Interpret(GvgBattleUserActInfluenceTargetData entry)
    {
        var influence = entry.InfluenceData!;
        if (influence.skillMstId != 0) influence.SetupOptional();
        var rarity = GvgBattleCardModelFactory.Instance.Cards.Find(influence.cardMstId)?.rare ?? 0;
        var hit = new Hit(entry.TargetCharacter?.charActionView, (AttackPattern)influence.actionFlag, influence.actionValue,
            influence.killed > 0, (AttributeType)influence.attribute, ConvertCardRarityToEffectTriggerNum(rarity))
        { IsSkill = influence.actionType == (int)ActionType.Skill };
        if (hit.Killed) hit.Target?.SetSlayerUserId(UserId);
        if (hit is { Pattern: AttackPattern.Attack or AttackPattern.Heal, Target.Bar: { } bar })
            hit.HpVariationIndex = bar.RegistHpVariationData(hit.Pattern == AttackPattern.Heal ? hit.Value : -hit.Value);
        return hit;
    }

    void Land(Hit hit)
    {
        if (hit.IsSpent) return;
        hit.IsSpent = true;
        var scale = IsOwn ? largeDamageScale : miniDamageScale;
        if (hit.Target is not { } target)
        {
            PlayDamageToSiegeTarget(hit.Value, scale);
            return;
        }
        target.Bar?.StartUpdateHpFromVariationData(hit.HpVariationIndex);
        if (!target.Node.ActiveInTree) return;
        EffectView(EffectOf(hit), hit.Pattern, hit.Grade, target.Node.WorldPosition);
        Resources.Node.Get<GvgHitSounds>()!.Play(hit.Pattern, hit.Attribute, hit.Grade, isHarmful: hit.Value < 0, isPlayers: IsOwn);
        if (hit.Pattern == AttackPattern.Attack)
        {
            target.Bar?.ShowDamage(hit.Value, DamageType.Damage, scale);
            if (hit.Killed) target.Enqueue(GvgActionInfo.ActionPlayerDamage, true);
            else target.PlayDamagedMotion();
        }
        else if (hit.Pattern == AttackPattern.Heal) target.Bar?.ShowDamage(hit.Value, DamageType.Recovery, scale);
        else if (hit.Value > 0) target.PlayBuffMotion();
    }

    static void Abandon(Hit hit)
    {
        if (hit.IsSpent || !hit.Target.IsAlive()) return;
        hit.Target.Bar?.StartUpdateHpFromVariationData(hit.HpVariationIndex);
        if (hit.Killed) hit.Target.ResetSlayerUserId();
    }

    static Node? EffectOf(Hit hit) => hit.Pattern switch
    {
        AttackPattern.Attack => hit.IsSkill ? GetSkillEffectObj(hit.Attribute, hit.Grade) : Resources.DamageEffect[0],
        AttackPattern.Heal => Resources.HealEffect[0],
        _ => GetBuffDebuffEffectObj(hit.Value, hit.Pattern, isBoth: false),
    };

    void PlayDamageToSiegeTarget(int value, float scale)
    {
        if (value == 0 || GvgBattlePlayManager.Instance!.Statue is not { } statue) return;
        statue.ShowDamagedEffect();
        Ui.SetSiegeDamage(value, scale);
        var spot = new Vector3(World.Dice.NextSingle() * 2 - 1, 1 + World.Dice.NextSingle(), 0);
        EffectView(Resources.DamageEffect[0], AttackPattern.Attack, 0, statue.GetStatuePosition() + spot);
    }

    static void EffectView(Node? template, AttackPattern pattern, int triggerNum, Vector3 feet)
    {
        if (template == null) return;
        var lift = pattern is AttackPattern.BuffAT or AttackPattern.BuffDF ? 0 : ChestHeight;
        var effect = template.ShowAt(Resources.EffectViewSlot, feet + Vector3.UnitY * lift);
        effect.Scale = new(EffectSize);
        effect.Get<Effect>()?.Play(triggerNum);
    }
}
