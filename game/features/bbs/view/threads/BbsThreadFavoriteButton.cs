/*
 * Shows whether a thread is a favourite and passes taps on it to the scene. A tap changes nothing
 * here; the new state comes back through Setup or SetFavorite, and Pop plays the flourish.
 */
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Engine;

namespace Duzoru.View.Bbs.ThreadList;

/// <summary>A thread's star. It only asks: the scene changes it once the server has agreed.</summary>
public sealed class BbsThreadFavoriteButton : Component, ITapHandler
{
    const float PopSeconds = 0.35f;

    [Authored] Image image = null!;
    [Authored] Sprite favoriteSprite = null!;
    [Authored] Sprite noFavoriteSprite = null!;
    [Authored] Image sparkle = null!;

    public new int Id { get; private set; }
    public bool IsFavorite { get; private set; }

    public void Setup(int id, bool isFavorite)
    {
        Id = id;
        SetFavorite(isFavorite);
    }

    public void SetFavorite(bool isFavorite)
    {
        IsFavorite = isFavorite;
        image.Sprite = isFavorite ? favoriteSprite : noFavoriteSprite;
    }

    /// <summary>
    /// Sets the starting sizes and colour first, so that it can be played again on the same star.
    /// The star grows for 0.35 seconds, the sparkle grows and fades for 0.525.
    /// </summary>
    public void Pop()
    {
        image.Node.Scale = new Vector3(0.3f);
        sparkle.Node.Scale = new Vector3(0.4f);
        sparkle.Color = Color.White;
        image.Node.ScaleTo(Vector3.One, PopSeconds).Ease(Ease.OutBack);
        sparkle.Node.ScaleTo(new Vector3(1.5f), PopSeconds * 1.5f);
        sparkle.FadeTo(0, PopSeconds * 1.5f).Ease(Ease.InQuad);
    }

    /// <summary>
    /// Sends the state shown now, not the one wanted.
    /// </summary>
    public void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IBbsFavoriteThreadEventHandler>(scene => scene.OnClickFavoriteThread(Id, IsFavorite));
}
