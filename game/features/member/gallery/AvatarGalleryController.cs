/*
 * Fills a scene with avatars for viewing: some stands with chosen members, a face for each member
 * who hasn't graduated, and full figures in each costume. The work is done once, in OnStarted, by
 * copying the authored avatar and face nodes; with 10 members and 4 costumes that makes 10 faces
 * and 80 figures.
 */
using System.Numerics;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>
/// The avatar's tricks, all faces as small as lists show them, and a row for each member: every costume, from both sides.
/// </summary>
public sealed class AvatarGalleryController : BaseController
{
    const float FigureScale = 13;

    [Authored] Node stands = null!, faces = null!, figures = null!;
    [Authored] Node avatar = null!, face = null!;
    [Authored] SkeletonAvatar blushing = null!, sleeping = null!;

    protected override void OnStarted()
    {
        var members = QiraMemberMstModelRepository.Instance.GetWithoutGraduated();
        var costumes = CostumeMstModelRepository.Instance.GetAll();
        foreach (var (i, shown) in stands.FindAllDown<SkeletonAvatar>().Index())
        {
            shown.SetSortingInfo("MainUI", 0);
            // Stand 2 gets members[16] in costumes[3]. The lists must be long enough for the last
            // stand, or the index throws.
            shown.Setup(members[i * 8], costumes[i + 1], () =>
            {
                // Applied from Setup's callback and not right after the call, so the face is
                // changed only once Setup reports back.
                if (shown == blushing) shown.AddCheek();
                if (shown == sleeping) shown.EyeClose();
            });
        }

        foreach (var member in members)
        {
            face.Copy(faces).FindDown<SkeletonMeshGraphic>()!.Setup(member, costumes[0], null);
            foreach (var costume in costumes)
            {
                AddFigure(member, costume, isLeft: false);
                AddFigure(member, costume, isLeft: true);
            }
        }
    }

    void AddFigure(QiraMemberMstModel member, CostumeMstModel costume, bool isLeft)
    {
        var figure = avatar.Copy(figures.AddChild("Cell")).Get<SkeletonAvatar>()!;
        figure.Node.Position = new Vector3(0, -46, 0);
        // A negative X scale mirrors the figure: -13 by 13 for the left side, 13 by 13 for the
        // right.
        figure.Node.Scale = new Vector3(isLeft ? -FigureScale : FigureScale, FigureScale, 1);
        figure.isLeft = isLeft;
        figure.SetSortingInfo("MainUI", 0);
        figure.Setup(member, costume, null);
    }
}
