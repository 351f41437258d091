using System.Numerics;
using Duzoru.Config.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The flowers of the clearing, whose colour tells how much the whole draw lets hope.</summary>
public sealed class GachaAnimationFlowerView : Component
{
    /// <summary>The plainest first.</summary>
    [Authored] Sprite[] flowers = [];

    public void SetFlowers(int expectedType)
    {
        foreach (var flower in Node.FindAllDown<Image>(inactiveToo: true))
            flower.Sprite = flowers[Math.Clamp(expectedType, 1, flowers.Length) - 1];
    }
}

/// <summary>The place of one glass ball, whose light tells how much its card lets hope.</summary>
public sealed class GachaAnimationFlashView : Component
{
    [Authored] Node highExpectationsFlash = null!, normalExpectationsFlash = null!, lowExpectationsFlash = null!;

    public void SetUI(int expectedType)
    {
        var ball = (GachaAnimType)expectedType switch
        {
            GachaAnimType.Low => lowExpectationsFlash,
            GachaAnimType.Normal => normalExpectationsFlash,
            GachaAnimType.High => highExpectationsFlash,
            _ => null,
        };
        if (ball == null) Log.Error($"不明なレアリティ: {expectedType}");
        ball?.Copy(Node);
    }
}

/// <summary>The balls that wait on the branch. When the lowest drops, the others roll on.</summary>
public sealed class GachaAnimationMultipleFlashView : Component
{
    const float DropTime = 0.3f, RollTime = 0.45f, DroppedScale = 2.6f;

    /// <summary>Where a ball bursts.</summary>
    [Authored] Node landing = null!;

    GachaAnimationFlashView[] gachaAnimationFlashViewArray = [];
    Vector3[] places = [];

    public void Init()
    {
        gachaAnimationFlashViewArray = [.. Node.FindAllDown<GachaAnimationFlashView>(inactiveToo: true)];
        places = [.. gachaAnimationFlashViewArray.Select(static ball => ball.Node.Position)];
    }

    /// <param name="rarity">A <see cref="GachaAnimType"/>.</param>
    public void SetUI(int index, int rarity)
    {
        if (gachaAnimationFlashViewArray.ElementAtOrDefault(index) is { } ball) ball.SetUI(rarity);
        else Log.Error($"不正のインデックス : {index}");
    }

    public void Drop(int index)
    {
        if (gachaAnimationFlashViewArray.ElementAtOrDefault(index)?.Node is not { } ball) return;
        Tween.Stop(ball);
        ball.MoveToWorld(landing.WorldPosition, DropTime).Ease(Ease.InQuad);
        ball.ScaleTo(DroppedScale, DropTime).Ease(Ease.InQuad);
        RollOn(index + 1);
    }

    /// <summary>The ball opens, also when a tap comes before it has dropped.</summary>
    public void Burst(int index)
    {
        if (gachaAnimationFlashViewArray.ElementAtOrDefault(index)?.Node is not { Active: true } ball) return;
        ball.Active = false;
        RollOn(index + 1);
    }

    void RollOn(int first)
    {
        foreach (var (ball, place) in gachaAnimationFlashViewArray.Skip(first).Zip(places))
        {
            Tween.Stop(ball.Node);
            ball.Node.MoveTo(place, RollTime).Ease(Ease.OutBack);
        }
    }
}
