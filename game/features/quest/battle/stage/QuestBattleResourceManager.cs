using System.Collections;
using Duzoru.Manager.Battle;
using Engine;

namespace Duzoru.Manager.QuestBattle;

/// <summary>The containers, markers and templates of the quest battle's stage.</summary>
public sealed class QuestBattleResourceManager : BattleResources<QuestBattleResourceManager>
{
    readonly Dictionary<string, Node> nameToEffectDictionary = [];

    [Authored] public Node OwnSkeletonContainer { get; private set; } = null!;
    [Authored] public Node EnemySkeletonContainer { get; private set; } = null!;
    [Authored] public Node BackgroundBattle { get; private set; } = null!;

    [Authored] public Node CharacterSkeleton { get; private set; } = null!;
    [Authored] public Node CharacterPositionSlot { get; private set; } = null!;
    [Authored] public Node EnemyPositionSlot { get; private set; } = null!;

    /// <summary>Stands in for a shadow whose own figure didn't come.</summary>
    [Authored] public Node EnemyPlaceholder { get; private set; } = null!;

    [Authored] public Node WarpEffect { get; private set; } = null!;

    // what carries the fallen from one wave to the next, and sets them down again
    [Authored] public Node DeadAvatarWaveTransitionInEffect { get; private set; } = null!;
    [Authored] public Node DeadAvatarWaveTransitionOutEffect { get; private set; } = null!;

    /// <summary>A shadow's blow, by <c>DamageEffectType</c>.</summary>
    [Authored] public Node[] EnemyDamageEffect { get; private set; } = [];

    /// <summary>Of a small shadow, and of a boss.</summary>
    [Authored] public Node[] EnemyDeath { get; private set; } = [];

    [Authored] public Node[] EnemyBossAppear { get; private set; } = [];
    [Authored] public Texture EnemyDeadNoiseTexture { get; private set; } = null!;
    [Authored] public Texture EnemyDeadGradientTexture { get; private set; } = null!;

    // These are there once LoadResourceAsync has ended.
    public Node? TeamBurstBuffupEffect { get; private set; }
    public Node? TeamBurstDefenceDownEffect { get; private set; }
    public Node? TeamBurstRecoveryEffect { get; private set; }
    public Node? TeamBurstStopEffect { get; private set; }
    public Node? TeamBurstAttackSpeedUpEffect { get; private set; }
    public Node? TeamBurstSpRecoverySpeedUpEffect { get; private set; }
    public Node? TeamBurstPlayerCardUpEffect { get; private set; }
    public Node? TeamBurstPlayerCardRingEffect { get; private set; }
    public Node? TeamBurstAttackEndEffect { get; private set; }

    public IEnumerable<Node> EffectTemplates => nameToEffectDictionary.Values;

    public Node? GetEffectTemplateByName(string name) => nameToEffectDictionary.GetValueOrDefault(name);

    /// <summary>A template that comes with the game. Its path tells what it belongs to; the file is found by its name alone.</summary>
    public static Node BuiltIn(string path) => World.Current.Files.Template(System.IO.Path.GetFileName(path));

    public void RegistTemplateToDictionary(Node template) => nameToEffectDictionary[template.Name] = template;

    /// <summary>One template a frame, so that the loading screen keeps moving.</summary>
    public IEnumerator LoadResourceAsync()
    {
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstBuffupEffect", found => TeamBurstBuffupEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstDefenceDownEffect", found => TeamBurstDefenceDownEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstRecoveryEffect", found => TeamBurstRecoveryEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstStopEffect", found => TeamBurstStopEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstAttackSpeedUpEffect", found => TeamBurstAttackSpeedUpEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstSpRecoverySpeedUpEffect",
            found => TeamBurstSpRecoverySpeedUpEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/EffectCardUp", found => TeamBurstPlayerCardUpEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/EffectCardUp_Start", found => TeamBurstPlayerCardRingEffect = found);
        yield return Load("Template/Duzoru/QuestBattle/TeamBurstAttackEndEffect", found => TeamBurstAttackEndEffect = found);
    }

    protected override void OnCreated()
    {
        Node[] effects =
        [
            WarpEffect, DeadAvatarWaveTransitionInEffect, DeadAvatarWaveTransitionOutEffect,
            .. HitEffects, .. EnemyDamageEffect, .. EnemyDeath, .. EnemyBossAppear,
        ];
        foreach (var effect in effects) RegistTemplateToDictionary(effect);
    }

    IEnumerator Load(string path, Action<Node> keep)
    {
        yield return null;
        var template = BuiltIn(path);
        keep(template);
        RegistTemplateToDictionary(template);
    }
}
