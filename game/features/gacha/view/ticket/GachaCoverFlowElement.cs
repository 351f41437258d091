using System.Numerics;
using Duzoru.AssetBundle.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>One card of the row: the farther from the middle, the smaller and greyer.</summary>
public sealed class GachaCoverFlowElement : Component
{
    // of the distance from the middle, counted downwards
    const float minimumX = -250, maximumX = 0;

    const float minimumSizePercent = 0.65f;

    static readonly Color MaximumColor = Color.White, MinimumColor = new(0.5f, 0.5f, 0.5f, 1);

    [Authored] Image sprite = null!;
    [Authored] MiniLoadingParts miniLoading = null!;

    /// <summary>The row is on its way with this card.</summary>
    bool translating;

    public int CardMstId { get; set; }

    /// <summary>From the middle of the row.</summary>
    public float X => Node.Area!.AnchoredPosition.X;

    GachaCoverFlow Row => Node.Parent!.Get<GachaCoverFlow>()!;

    public void Init()
    {
        Node.Name = "Card{0}".Filled(CardMstId);
        miniLoading.Init();
        SetImage();
    }

    public void SetImage()
    {
        miniLoading.StartLoading();
        GachaPictures.Load(CardAssetLoader.Instance.LoadCardSSprite(CardMstId, picture => sprite.Reveal(picture, miniLoading)));
    }

    public void UpdateShape()
    {
        var nearness = Math.Clamp((-MathF.Abs(X) - minimumX) / (maximumX - minimumX), 0, 1);
        sprite.Color = Color.Lerp(MinimumColor, MaximumColor, nearness);
        Node.Scale = new Vector3(float.Lerp(minimumSizePercent, 1, nearness));
    }

    /// <summary>The row moves as one, so that its cards always come to rest on their places.</summary>
    public void AutomaticMove(float finalPosition)
    {
        translating = true;
        Row.GlideTo(Row.Covers.Index().First(cover => cover.Item == Node).Index - finalPosition / Row.Pitch);
    }

    public void AutomaticMoveCallback() => translating = false;

    public void CancelAutomaticMove()
    {
        if (translating) Row.StopMove();
        translating = false;
    }
}
