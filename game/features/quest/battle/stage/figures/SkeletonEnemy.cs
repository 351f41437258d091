using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Enemy;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>Stands beside the figure of a shadow: dresses it in its attribute's pieces, plays its clips and carries its effects.</summary>
public sealed partial class SkeletonEnemy : Component, ISelfChecked
{
    public const string LayerName = "FrontSprite", EffectRootBoneName = "Eff_Root";
    public const int SortingOrder = 0;

    /// <summary>Evens out that the rigs aren't all drawn to one measure.</summary>
    [Authored(Optional = true)] float fit = 1;

    [Authored(Optional = true)] BoneFollower? effRootFollower;

    public EnemyAnimationType LastAnimationType { get; private set; }

    public float AnimationSpeed { get => Figure.Speed; set => Figure.Speed = value; }

    SkeletonFigure Figure => Get<SkeletonFigure>()!;

    /// <summary>Without its pieces the figure keeps those of its template.</summary>
    public void Setup(
        string assetBundleName, string resourcename, int enemyTypeNum, BattleConfig.AttributeType attributeType, Action? finishCallback)
    {
        Run(AsyncSetup());

        IEnumerator AsyncSetup()
        {
            Figure.SortingLayer = Layers.Index(LayerName);
            Figure.Order = SortingOrder;
            Node.Add<SkeletonEventRelay>();
            Node.Add<SkeletonPlayStartDispatcher>();
            Node.Add<SkeletonPlayCompleteDispatcher>();
            Node.Add<SkeletonEventDispatcher>();
            yield return LoadTexturebAsset(assetBundleName, GetTextureNameFromResourceFileName(resourcename), texture =>
            {
                if (texture != null) Figure.Textures = [texture];
                else Log.Warning($"{resourcename} has no texture for {attributeType}");
            });
            finishCallback?.Invoke();
        }
    }

    public static string GetTextureNameFromResourceFileName(string resourceFileName) =>
        BattleConfig.EnemyFileNameBody + resourceFileName.Replace(BattleConfig.EnemyResourceNameBody, "", StringComparison.Ordinal);

    [Spare] public string GetTextureName() => Figure.Textures.FirstOrDefault()?.ToString() ?? "";

    public static IEnumerator LoadTexturebAsset(string assetbundleName, string fileName, Action<Texture?> callback) =>
        EnemySkeletonAssetLoader.Instance.LoadEnemyTextureByResourceName(assetbundleName, fileName, callback);

    /// <summary>Mirrored, for shadows are drawn looking to the right and the coaches stand on the left.</summary>
    public void SetSize(float ratio) => Node.Scale = new Vector3(-1, 1, 1) * ratio * fit;

    /// <summary>From its start, even if it is playing.</summary>
    public void PlayAnimation(EnemyAnimationType type, bool isLoop)
    {
        LastAnimationType = type;
        Figure.Play(type.ToString(), isLoop);
    }

    public void PauseMotion() => AnimationSpeed = 0;
    public void ResumeMotion() => AnimationSpeed = 1;

    public bool IsExistEffectRootFollower() => effRootFollower != null;
    [Spare] public BoneFollower? GetEffectRootFollower() => effRootFollower;
    public Node? GetEffectRootFollowerTransform() => effRootFollower?.Node;

    public Node? GetBoneTransform(string boneName)
    {
        if (Node.Find(boneName) is { } known) return known;
        if (!Figure.HasBone(boneName)) return null;
        var follower = Node.AddChild(boneName).Add<BoneFollower>();
        (follower.Figure, follower.Bone) = (Figure, boneName);
        follower.Follow();
        return follower.Node;
    }

    /// <summary>Turned round, which undoes the figure's mirroring. Without such a bone it hangs at the feet.</summary>
    public void AddToBone(Node go, string boneName)
    {
        go.SetParent(GetBoneTransform(boneName) ?? Node);
        (go.Scale, go.Turn) = (Vector3.One, StageEffects.TurnedRound);
    }

    /// <summary>Fetches an effect by its name and hangs it on a bone.</summary>
    public IEnumerator LoadOnBone(string? effectName, string? boneName)
    {
        if (string.IsNullOrEmpty(effectName)) yield break;
        yield return QuestBattleActionEffectHelper.LoadOrWarn(effectName, template =>
        {
            if (this.IsAlive()) AddToBone(template.ShowOn(Node), boneName ?? EffectRootBoneName);
        });
    }

    /// <summary>The battle waits for these clips and events: a figure without one would hold it up.</summary>
    public void Check(Action<string, FileLine?> complain)
    {
        foreach (var type in Enum.GetValues<EnemyAnimationType>())
        {
            var awaited = type switch
            {
                EnemyAnimationType.Attack or EnemyAnimationType.Attack2 or EnemyAnimationType.Skill => EnemyAnimationEventType.AttackEvent,
                EnemyAnimationType.Dead or EnemyAnimationType.Pop => EnemyAnimationEventType.ShaderOn,
                _ => (EnemyAnimationEventType?)null,
            };
            if (Get<SkeletonFigure>()?.Rig?.Clips.GetValueOrDefault(type.ToString()) is not { } clip)
                complain($"a shadow needs the clip {type}", null);
            else if (awaited != null && clip.Events.All(known => known.Call != awaited.ToString()))
                complain($"the clip {type} of a shadow needs the event {awaited}", null);
        }
    }
}
