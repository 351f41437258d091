/*
 * Turns the server's influences into records and queues them. ActionCheck is the way in for a
 * member's act: it prepares influences that have a skill, then InterpretMainInfluenceData picks
 * the action, collects the main targets, has InterpretSubInfluenceData add the rest and queues the
 * whole as one entry. Along the way RecordSlayer marks targets who will die, so that their fall
 * can wait for the blow. Arts come in through InterpretArtInfluenceData and are queued on the
 * member they meet.
 */
using System.Numerics;
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Config.GvgBattle.GvgBattleDefalutConfig;

namespace Duzoru.View.Character;

// The server's influences become the records that the figure's queue plays.
public sealed partial class GvgCharacterActionView
{
    /// <param name="siegeMode">That of the player's guild, whoever acts.</param>
    public void ActionCheck(
        GvgBattleUserActInfluenceOrganizedData organizedData, GvgBattleGuildMemberModel actor, GvgBattleSiegeMode siegeMode)
    {
        // Leaves before anything is recorded. Otherwise RecordSlayer would have targets wait for a
        // blow that a hidden figure never plays.
        if (!Node.ActiveInTree) return;
        SetupOptionalInfluence(organizedData);
        InterpretMainInfluenceData(organizedData, actor, siegeMode);
    }

    public static void SetupOptionalInfluence(GvgBattleUserActInfluenceOrganizedData organizedData)
    {
        // Goes through main and sub entries alike, passing over those without an influence or with
        // skill id 0.
        foreach (var entry in organizedData.MainInfluenceList.Concat(organizedData.SubInfluenceList.SelectMany(static list => list)))
            if (entry.InfluenceData is { skillMstId: not 0 } influence) influence.SetupOptional();
    }

    public void InterpretMainInfluenceData(
        GvgBattleUserActInfluenceOrganizedData organizedData, GvgBattleGuildMemberModel actor, GvgBattleSiegeMode siegeMode)
    {
        // The main influence speaks for the whole act, its flag, type and card, while the list
        // below has an entry per target.
        var main = organizedData.MainInfluence.InfluenceData!;
        var act = new GvgActionEffectData
        {
            MainInfluenceData = main, MainTargetPosition = organizedData.MainInfluence.TargetPosition,
            IsOwnerCharacterFront = actor.IsFront(), AttackPattern = PatternOf(main.actionFlag),
        };
        // A first choice that suits heals and buffs. For a blow that is shown,
        // BranchActionForTypeDamage replaces it according to type and card.
        act.ActionEffect = PlainEffectOf(act.AttackPattern, main.actionValue);
        var action = act.AttackPattern switch
        {
            AttackPattern.Attack => BranchActionForTypeDamage(act, main, siegeMode),
            AttackPattern.Heal => GvgActionInfo.ActionPlayerRecovery,
            AttackPattern.BuffAT or AttackPattern.BuffDF => GvgActionInfo.ActionPlayerBuffDebuff,
            _ => GvgActionInfo.None,
        };
        // Must stay ahead of the loop: an act that isn't shown may not leave a slayer's mark on
        // anybody.
        if (action == GvgActionInfo.None) return;

        foreach (var entry in organizedData.MainInfluenceList)
        {
            var influence = entry.InfluenceData!;
            // Value, HP and death are the target's own; skill, card and rarity come from the main
            // influence and are the same for all targets.
            var target = new GvgActionEffectCharaData
            {
                TargetCharacter = entry.TargetCharacter, TargetPosition = entry.TargetPosition,
                ActionValue = influence.actionValue, BeforeHp = influence.beforeHp,
                SkillMstId = main.skillMstId, CardMstId = main.cardMstId, CardRarity = RarityOf(main),
            };
            target.SetKilled(influence.killed);
            act.AddMainTargetCharacterDataList(target);
            RecordSlayer(entry);
        }
        // Has to come before the act is queued, so that the entry carries its sub effects from the
        // start.
        InterpretSubInfluenceData(act, organizedData);
        Enqueue(action, (SideType)actor.Side, actor.UserId, act);
    }

    /// <summary>While the player's guild strikes a statue, only blows at it are shown, and at other times only those at members.</summary>
    public static GvgActionInfo BranchActionForTypeDamage(
        GvgActionEffectData actionEffectData, GvgBattleUserActInfluenceData mainInfluenceData, GvgBattleSiegeMode siegeMode)
    {
        var (act, main) = (actionEffectData, mainInfluenceData);
        var isAtStatue = main.receivedUserId == GvgStatueUserId;
        // Passes a statue in Siege mode, or a member in any other mode. The two remaining pairs
        // give None before the record is touched.
        if (isAtStatue != (siegeMode == GvgBattleSiegeMode.Siege)) return GvgActionInfo.None;

        (act.AttackFlag, act.AttackPattern) = (true, AttackPattern.Attack);
        act.AttackMode = isAtStatue ? AttackModeCheck.Siege : AttackModeCheck.Normal;
        // A statue is always struck as by ActionType.Default, whatever the server sent, so it gets
        // the normal effect and no attribute. Elsewhere a skill brings its attribute and a prefab
        // chosen by rarity, and an unknown type gets no effect at all.
        var attribute = (AttributeType)main.attribute;
        (act.AttackType, act.AttributeType, act.ActionEffect) = (isAtStatue ? ActionType.Default : (ActionType)main.actionType) switch
        {
            ActionType.Default or ActionType.NormalAttack => (AttackType.Normal, AttributeType.Void, GetNormalAttackEffectObj()),
            ActionType.Skill => (AttackType.Skill, attribute, GetSkillEffectObj(attribute, RarityOf(main))),
            _ => (AttackType.None, AttributeType.Void, null),
        };
        return isAtStatue ? GvgActionInfo.ActionPlayerSiegeAttack : GvgActionInfo.ActionPlayerAttack;
    }

    public void InterpretSubInfluenceData(GvgActionEffectData actionEffectData, GvgBattleUserActInfluenceOrganizedData organizedData)
    {
        // An inner list stands for one target, whose figure and place are read from its first
        // entry. Empty lists are left out because there would be no first entry to read.
        foreach (var entries in organizedData.SubInfluenceList.Where(static list => list.Count > 0))
        {
            var first = entries[0];
            var target = new GvgActionSubEffectData { TargetCharacter = first.TargetCharacter, TargetPosition = first.TargetPosition };
            foreach (var entry in entries)
            {
                var effect = SubEffectOf(entry.InfluenceData!);
                // Among sub effects, only a blow can name a slayer.
                if (effect.AttackPattern == AttackPattern.Attack) RecordSlayer(entry);
                target.AddTargetCharacterData(effect);
            }
            actionEffectData.AddSubEffectData(target);
        }
    }

    /// <summary>Called on the member whom the art meets.</summary>
    public void InterpretArtInfluenceData(
        GvgBattleArtInfluenceData influenceData, GvgBattleStageCharacterData targetCharacter, Vector3 targetPosition)
    {
        var pattern = PatternOf(influenceData.actionFlag);
        if (pattern == AttackPattern.None) return;
        // This runs on the struck member, so side and id are hers and not those of whoever used
        // the art. An art has no card; its blow passes rarity 1, which leads to CommonPunchVoid01.
        Enqueue(GvgActionInfo.ActionPlayerArtEffect, Side, UserId, new GvgArtEffectData
        {
            ArtMstId = influenceData.artMstId, AttackType = AttackType.Skill, AttributeType = AttributeType.Void, AttackPattern = pattern,
            ActionValue = influenceData.actionValue, TargetCharacter = targetCharacter, TargetPosition = targetPosition,
            ActionEffect = pattern == AttackPattern.Attack
                ? GetSkillEffectObj(AttributeType.Void, cardRarity: 1)
                : PlainEffectOf(pattern, influenceData.actionValue),
        });
    }

    static GvgActionSubEffectInfoData SubEffectOf(GvgBattleUserActInfluenceData influence)
    {
        // An unknown flag still yields a record, with pattern None. PlaySkillSubEffect passes over
        // it, and RegistHpChange gives it no gauge change.
        var pattern = PatternOf(influence.actionFlag);
        var effect = new GvgActionSubEffectInfoData
        {
            InfluenceData = influence, ActionValue = influence.actionValue, BeforeHp = influence.beforeHp,
            AttackPattern = pattern, ActionEffect = PlainEffectOf(pattern, influence.actionValue),
            AttackType = pattern switch
            {
                AttackPattern.None => AttackType.None,
                AttackPattern.Attack => AttackType.Normal,
                _ => AttackType.Skill,
            },
        };
        effect.SetKilled(influence.killed);
        return effect;
    }

    /// <summary>
    /// A cast from int accepts any number, so one without a member in AttackPattern is turned into
    /// None here and the switches don't meet it.
    /// </summary>
    static AttackPattern PatternOf(int actionFlag) =>
        Enum.IsDefined((AttackPattern)actionFlag) ? (AttackPattern)actionFlag : AttackPattern.None;

    /// <summary>The one that doesn't depend on a card.</summary>
    static Node? PlainEffectOf(AttackPattern pattern, int actionValue) => pattern switch
    {
        AttackPattern.Attack => GetNormalAttackEffectObj(),
        AttackPattern.Heal => GetRecoveryEffectObj(),
        AttackPattern.BuffAT or AttackPattern.BuffDF => GetBuffDebuffEffectObj(actionValue, pattern, isBoth: false),
        _ => null,
    };

    /// <summary>
    /// Gives UnusedCardRarityNum for a card id below 1, which isn't looked up at all, and for a
    /// card that the factory doesn't know.
    /// </summary>
    static int RarityOf(GvgBattleUserActInfluenceData influence) =>
        (influence.cardMstId >= 1 ? GvgBattleCardModelFactory.Instance.Cards.Find(influence.cardMstId)?.rare : null) ?? UnusedCardRarityNum;

    void RecordSlayer(GvgBattleUserActInfluenceTargetData entry)
    {
        // IsDeadStatus is asked of the acting figure, on which this runs, not of the target. If
        // several killing blows are recorded for one target, the last one's owner replaces the
        // earlier ones.
        if (entry.InfluenceData is { killed: > 0, receivedUserId: not GvgStatueUserId } blow && !IsDeadStatus())
            entry.TargetCharacter?.charActionView.SetSlayerUserId(blow.actionUserId);
    }
}
