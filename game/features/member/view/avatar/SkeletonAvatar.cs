using System.Collections;
using Duzoru.AssetBundle.Avatar;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Duzoru.Util.Extensions;
using Engine;
using Zephan;

namespace Duzoru.View.Avatar;

/// <summary>
/// Stands beside a figure and an animator, and makes one of the members of them: her head, and a costume's body. Until
/// then nothing is seen.
/// </summary>
public partial class SkeletonAvatar : Component
{
    const string ExtremeColorLook = "Vivid";

    // a copy of the object takes them along
    [Authored(Optional = true)] Texture? headTexure, leftBodyTexure, rightBodyTexure;

    /// <summary>Counts them, so that an earlier one that comes late changes nothing.</summary>
    int setups;

    /// <summary>Which way the member looks; set it before <see cref="Setup(int, int, Action?)"/>.</summary>
    [Authored(Optional = true)] public bool isLeft { get; set; }

    public bool isSetuped { get; private set; }

    public Animator? animator => Get<Animator>();

    /// <summary>What draws the member.</summary>
    public SkeletonFigure skeletonAnimator =>
        Get<SkeletonFigure>() ?? throw new InvalidOperationException($"{Path} needs a SkeletonFigure beside it");

    /// <param name="callback">Called once, also when the member couldn't be made.</param>
    public void Setup(int qiraMemberMstId, int costumeMstId, Action? callback)
    {
        var member = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId);
        var costume = CostumeMstModelRepository.Instance.GetByCostumeId(costumeMstId);
        if (member != null && costume != null)
        {
            Setup(member, costume, callback);
            return;
        }
        Log.Warning($"Error! - Setup Avatar - member:{qiraMemberMstId} costume:{costumeMstId} are unknown");
        callback?.Invoke();
    }

    // not as the avatar's own routine, which would end unheard if it were hidden meanwhile
    public void Setup(QiraMemberMstModel member, CostumeMstModel costume, Action? callback) =>
        ZephanCoroutine.Process(AsyncSetup(member, costume, callback));

    /// <summary>Puts what the member wears on one side where it belongs when her object is mirrored to look left.</summary>
    public void Direction(bool isLeft)
    {
        skeletonAnimator.Skin = isLeft ? "Left" : "Right";
        Wear(isLeft);
    }

    public void SetBodyTexture(Texture? left, Texture? right)
    {
        (leftBodyTexure, rightBodyTexure) = (left, right);
        Wear(isLeft);
    }

    public void SetExtremeColor() => skeletonAnimator.Material = new Material(Look.Find(ExtremeColorLook)!);

    public void SetSortingInfo(string sortingLayerName, int sortingOrder)
    {
        skeletonAnimator.SortingLayer = Layers.Index(sortingLayerName);
        skeletonAnimator.Order = sortingOrder;
    }

    /// <summary>An object that stays on a bone, for whatever the member carries; nothing when she has no such bone.</summary>
    public Node? GetBoneTransform(string boneName)
    {
        if (Node.Find(boneName) is { } known) return known;
        if (!skeletonAnimator.HasBone(boneName)) return null;
        var follower = Node.AddChild(boneName).Add<BoneFollower>();
        (follower.Figure, follower.Bone) = (skeletonAnimator, boneName);
        follower.Follow();
        return follower.Node;
    }

    /// <summary>Lets a copy of the avatar's object live a life of its own.</summary>
    public void ResetDuplicateAvatar()
    {
        if (headTexure == null) return;
        InitializeEye();
        isSetuped = true;
    }

    public void SetBlankStateForAllLayer() => PlayOnAllLayers("Blank");
    [Spare] public void SetIdleStateForAllLayer() => PlayOnAllLayers("Idle");

    public void SetAnimatorLayerWeight(int layerIndex, int weight) => animator?.SetTargetLayerWeight(layerIndex, weight);

    public void AnimatorPlay(string stateName, int layer, float normalizedTime) => animator?.Play(stateName, layer, normalizedTime);

    protected virtual void CreateAvatar(Texture headTexture)
    {
        headTexure = headTexture;
        Direction(isLeft);
        InitializeEye();
        isSetuped = true;
    }

    IEnumerator AsyncSetup(QiraMemberMstModel member, CostumeMstModel costume, Action? callback)
    {
        var who = $"member:{member.QiraMemberMstId} costume:{costume.CostumeMstId}";
        Log.Debug($"Setup Avatar - {who}");
        var loader = AvatarAssetLoader.Instance;
        var mine = ++setups;
        var answers = 0;
        Texture? head = null, left = null, right = null;
        var skin = member.SkinColorType;
        IEnumerator[] loads =
        [
            loader.LoadAvatarBodyTexture(costume, skin, isLeft: true, texture => (left, answers) = (texture, answers + 1)),
            loader.LoadAvatarBodyTexture(costume, skin, isLeft: false, texture => (right, answers) = (texture, answers + 1)),
            loader.LoadAvatarHeadTeaxture(member, texture => (head, answers) = (texture, answers + 1)),
        ];
        foreach (var load in Array.ConvertAll(loads, static load => ZephanCoroutine.Process(load))) yield return load;
        if (!this.IsAlive()) yield break;

        if (head == null || left == null || right == null)
        {
            // the loader leaves a scene unanswered that is on its way out
            if (answers == loads.Length)
                Log.Warning($"Error! - Setup Avatar - {who} / head:{head != null} left:{left != null} right:{right != null}");
        }
        else if (mine == setups)
        {
            CreateAvatar(head);
            SetBodyTexture(left, right);
        }
        callback?.Invoke();
    }

    void Wear(bool left)
    {
        if (headTexure != null && (left ? leftBodyTexure : rightBodyTexure) is { } body) skeletonAnimator.Textures = [headTexure, body];
    }

    void PlayOnAllLayers(string state)
    {
        for (var layer = 0; layer < animator?.LayerCount; layer++) AnimatorPlay(state, layer, 0);
    }
}
