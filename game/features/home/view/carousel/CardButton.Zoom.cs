/*
 * Enlarges a card of the carousel to fill the screen and puts it back. SetMaskAndEffect must have
 * lent the card its mask, light and button before either ScaleTo method is called, as both use
 * them. Both go through SetLarge, which switches the borrowed parts at once, and Move, which
 * animates size, place, scale and darkness together. The place to return to is kept in origin
 * between the two calls.
 */
using System.Numerics;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.MyPage;

public sealed partial class CardButton
{
    const float largeSizeScale = 1.8f, animationDuration = 0.3f, maskAlpha = 0.8235294f, ButtonFadeTime = 0.25f;

    static readonly Vector2 originSize = new(400, 533);
    static readonly Vector3 largeSizePosition = Vector3.Zero;

    Image mask = null!;
    Group homeCardButton = null!;
    ParticleSystem effMyPageUnitCardLight = null!;
    (Vector3 Position, Vector3 Scale) origin;
    Tween? moveTweener, sequence;

    /// <summary>Below the card, the mask's taps are the card's: a tap anywhere puts it back.</summary>
    public void SetMaskAndEffect(Image mask, ParticleSystem effect, Group homeCardButton)
    {
        (this.mask, effMyPageUnitCardLight, this.homeCardButton) = (mask, effect, homeCardButton);
        mask.Node.SetParent(Node);
        effect.Node.SetParent(Node);
        mask.Node.Index = 0;
        mask.Node.Position = effect.Node.Position = Vector3.Zero;
    }

    public void ScaleToLargeSize()
    {
        // Remembered only while the card rests. Tapped again halfway back, it would otherwise take
        // that midway place for its home and return there.
        if (moveTweener is not { Ended: false }) origin = (Node.WorldPosition, Node.Scale);
        mask.Color = mask.Color.WithAlpha(0);
        SetLarge(true);
        // the whole of it, however small the carousel has drawn it
        var whole = Vector3.One / Node.Parent!.Scale;
        // The area grows from 400 by 533 to 720 by 959.4.
        Move(originSize * largeSizeScale, (largeSizePosition, whole), maskAlpha);
        sequence = homeCardButton.FadeTo(1, ButtonFadeTime).Delay(animationDuration);
    }

    public void ScaleToOriginSize(Action? callback)
    {
        SetLarge(false);
        Move(originSize, origin, 0).OnComplete(() => callback?.Invoke());
    }

    void SetLarge(bool isLarge)
    {
        // The button's fade waits 0.3 seconds, so one still pending from an enlargement must be
        // stopped before the button is hidden here.
        sequence?.Stop();
        homeCardButton.Alpha = 0;
        mask.Node.Active = effMyPageUnitCardLight.Node.Active = homeCardButton.Node.Active = isLarge;
        Get<SoundEventTrigger>()!.Type = isLarge ? CommonSeType.SeButtonCloseClick : CommonSeType.SePopupTurnOn;
    }

    Tween Move(Vector2 size, (Vector3 Position, Vector3 Scale) to, float darkness)
    {
        moveTweener?.Stop();
        return moveTweener = new Sequence()
            .Append(Node.Area!.SizeTo(size, animationDuration))
            .Join(Node.MoveToWorld(to.Position, animationDuration))
            .Join(Node.ScaleTo(to.Scale, animationDuration))
            .Join(mask.FadeTo(darkness, animationDuration));
    }
}
