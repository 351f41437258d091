/*
 * Puts a blush on the member's head and fades it out again. AddCheek hangs a copy of the prefab on
 * the object that follows the head bone. RemoveCheek fades its sprites, then destroys the copy and
 * clears cheekObject, which lets AddCheek make a new one.
 */
using Engine;

namespace Duzoru.View.Avatar;

public partial class SkeletonAvatar
{
    const float cheekRemoveTime = 1;

    [Authored(Optional = true)] Node? cheekPrefab;
    [Authored(Optional = true)] Node? cheekObject;

    Tween? fading;

    /// <summary>The member blushes until told otherwise.</summary>
    public void AddCheek()
    {
        if (cheekObject.IsAlive() || cheekPrefab == null) return;
        var head = GetBoneTransform("Head");
        // a blush that stayed level would slip off when the head tilts
        head?.Get<BoneFollower>()?.Turns = true;
        cheekObject = cheekPrefab.Copy(head);
        cheekObject.SetLayerBelow(Node.Layer);
        foreach (var mark in cheekObject.FindAllDown<SpriteRenderer>())
        {
            mark.SortingLayer = skeletonAnimator.SortingLayer;
            // One above the figure's own order, or the face could cover the blush.
            mark.Order = skeletonAnimator.Order + 1;
        }
    }

    public void RemoveCheek()
    {
        // A second call during the fade would start a rival tween on the same sprites.
        if (!cheekObject.IsAlive() || fading is { Ended: false }) return;
        var marks = cheekObject.FindAllDown<SpriteRenderer>();
        fading = Tween.Value(marks[0].Color.A, 0, cheekRemoveTime, alpha => marks.ForEach(mark => mark.Color = mark.Color.WithAlpha(alpha)))
            .On(cheekObject).OnComplete(() =>
            {
                cheekObject.Destroy();
                cheekObject = null;
            });
    }
}
