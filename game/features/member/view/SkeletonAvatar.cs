using System.Collections;
using Duzoru.AssetBundle.Avatar;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Duzoru.Util.Extensions;
using Engine;

namespace Duzoru.View.Avatar;

/// <summary>
/// Stands beside a figure and an animator, and makes one of the members of them: her head, and a costume's body. Until
/// then nothing is seen.
/// </summary>
public partial class SkeletonAvatar : Component
{
    Texture? headTexure, leftBodyTexure, rightBodyTexure;

    /// <summary>Counts them, so that an earlier one that comes late changes nothing.</summary>
    int setups;

    /// <summary>Which way she looks; set it before <see cref="Setup(int, int, Action?)"/>.</summary>
    [Authored(Optional = true)] public bool isLeft { get; set; }

    public bool isSetuped { get; private set; }

    public Animator? animator => Get<Animator>();

    SkeletonFigure Figure => Get<SkeletonFigure>() ?? throw new InvalidOperationException($"{Path} needs a SkeletonFigure beside it");

    /// <param name="callback">Called once, also when she couldn't be made.</param>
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

    public void Setup(QiraMemberMstModel member, CostumeMstModel costume, Action? callback) => Run(AsyncSetup(member, costume, callback));

    /// <summary>Turns her round.</summary>
    public void Direction(bool isLeft)
    {
        if (headTexure == null || (isLeft ? leftBodyTexure : rightBodyTexure) is not { } body) return;
        (Figure.Skin, Figure.Textures) = (isLeft ? "Left" : "Right", [headTexure, body]);
    }

    public void SetSortingInfo(string sortingLayerName, int sortingOrder) => (Figure.SortingLayer, Figure.Order) = (Layers.Index(sortingLayerName), sortingOrder);

    public void SetAnimatorLayerWeight(int layerIndex, int weight) => animator?.SetTargetLayerWeight(layerIndex, weight);

    IEnumerator AsyncSetup(QiraMemberMstModel member, CostumeMstModel costume, Action? callback)
    {
        var (loader, mine) = (AvatarAssetLoader.Instance, ++setups);
        Texture? head = null, left = null, right = null;
        Routine[] loads =
        [
            Run(loader.LoadAvatarHeadTeaxture(member, texture => head = texture)),
            Run(loader.LoadAvatarBodyTexture(costume, member.SkinColorType, isLeft: true, texture => left = texture)),
            Run(loader.LoadAvatarBodyTexture(costume, member.SkinColorType, isLeft: false, texture => right = texture)),
        ];
        foreach (var load in loads) yield return load;

        if (head == null || left == null || right == null)
            Log.Warning($"Error! - Setup Avatar - member:{member.QiraMemberMstId} costume:{costume.CostumeMstId} / head:{head != null} left:{left != null} right:{right != null}");
        else if (mine == setups)
        {
            (headTexure, leftBodyTexure, rightBodyTexure, isSetuped) = (head, left, right, true);
            Direction(isLeft);
        }
        callback?.Invoke();
    }
}
