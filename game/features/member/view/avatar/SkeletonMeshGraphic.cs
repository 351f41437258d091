using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Avatar;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Engine;
using Zephan;

namespace Duzoru.View.Avatar;

/// <summary>A member's face in a costume, standing still: how coaches are shown in lists. It's empty while it loads.</summary>
public sealed class SkeletonMeshGraphic : FigurePortrait
{
    Texture? headTexture, bodyTexture;
    bool isLeft;

    /// <summary>Counts them: in a row that was used again, the face of the row before may come later than its own.</summary>
    int setups;

    [Authored(Optional = true)]
    public bool IsLeft
    {
        get => isLeft;
        set
        {
            isLeft = value;
            if (IsRunning) UpdateMesh();
        }
    }

    /// <summary>The skin of the rig that the face is drawn in.</summary>
    public string FaceMesh => isLeft ? "Left" : "Right";

    /// <param name="callback">Also called when there's nobody to show; not when another face was asked for meanwhile.</param>
    public void Setup(int qiraMemberMstId, int costumeMstId, Action? callback)
    {
        var member = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId);
        var costume = CostumeMstModelRepository.Instance.GetByCostumeId(costumeMstId);
        if (member != null && costume != null)
        {
            Setup(member, costume, callback);
            return;
        }
        Clear();
        callback?.Invoke();
    }

    public void Setup(QiraMemberMstModel member, CostumeMstModel costume, Action? callback)
    {
        Clear();
        // rows are filled while they are hidden, when they can't run anything themselves
        ZephanCoroutine.Process(AsyncSetup(member, costume, callback));
    }

    public void SetActive(bool isActive) => Enabled = isActive;

    /// <summary>Shows nobody, also not a member who is still on her way.</summary>
    public void Clear()
    {
        setups++;
        (headTexture, bodyTexture) = (null, null);
        UpdateMaterial();
    }

    public void Initialize(bool overwrite)
    {
        if (overwrite) Clear();
        Rebuild();
    }

    public void Rebuild()
    {
        UpdateMesh();
        UpdateMaterial();
    }

    public void UpdateMesh()
    {
        Skin = FaceMesh;
        SetRotate();
    }

    public void UpdateMaterial() => Textures = headTexture != null && bodyTexture != null ? [headTexture, bodyTexture] : [];
    [Spare] public void SetMaterial() => UpdateMaterial();

    /// <summary>The face is drawn looking right, and turned round to look left.</summary>
    public void SetRotate() => Node.Turn = new Vector3(0, isLeft ? 180 : 0, 0);

    protected override void OnEnabled() => Initialize(overwrite: false);

    IEnumerator AsyncSetup(QiraMemberMstModel member, CostumeMstModel costume, Action? callback)
    {
        var (loader, mine) = (AvatarAssetLoader.Instance, setups);
        Texture? head = null, body = null;
        var headLoad = ZephanCoroutine.Process(loader.LoadAvatarHeadTeaxture(member, texture => head = texture));
        yield return loader.LoadAvatarBodyTexture(costume, member.SkinColorType, isLeft, texture => body = texture);
        yield return headLoad;
        if (!this.IsAlive() || mine != setups) yield break;
        (headTexture, bodyTexture) = (head, body);
        UpdateMaterial();
        callback?.Invoke();
    }
}
