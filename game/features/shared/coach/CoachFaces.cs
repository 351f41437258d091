using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// A coach's row with two faces: her appeal card with the brief facts, or her favourite with the details. The favourite is only
/// loaded once she is to be seen, and the face alone says whether she is, however late she is ready.
/// </summary>
public sealed class CoachFaces : Component
{
    (int Member, int Costume) wanted, worn;

    [Authored] Node card = null!;
    [Authored] Node brief = null!;
    [Authored] Node detail = null!;
    /// <summary>Stands in a window of its own, which is shown and hidden with it.</summary>
    [Authored] SkeletonMeshGraphic avatar = null!;

    /// <summary>Lies under that window.</summary>
    [Authored(Optional = true)] Node? shadow;

    public void SetAvatar(int qiraMemberMstId, int costumeMstId) => wanted = (qiraMemberMstId, costumeMstId);

    public void Show(bool isBrief)
    {
        card.Active = isBrief;
        brief.Active = isBrief;
        detail.Active = !isBrief;
        AvatarSetActive(!isBrief);
        if (isBrief || worn == wanted) return;
        worn = wanted;
        avatar.Setup(worn.Member, worn.Costume, null);
    }

    public void AvatarSetActive(bool isActive)
    {
        avatar.Node.Parent!.Active = isActive;
        shadow?.Active = isActive;
    }
}
