using System.Collections;
using Duzoru.View.Avatar;
using Engine;
using LumoCommon.Core.Extension;

namespace Duzoru.View.Common;

/// <summary>A member who passes the time while the game loads, and runs off when it's done.</summary>
public sealed class LoadingAvatarPartsView : Component
{
    const int AvatarSortingId = 2, AvatarShadowSortingId = 1;
    const float fadeInTime = 0.8f, fadeOutTime = 0.5f, Dark = fadeInTime + fadeOutTime;
    const float avatarMotionTime = 4, avatarMotionIdleTime = 0.5f;

    /// <summary>The blinking follows the sine up to this angle, in degrees.</summary>
    const float targetAngle = 90;

    /// <summary>Of the figure's two motions, the one in which she runs.</summary>
    const int motionDashID = 0;

    /// <summary>Beyond the left edge of any screen, in the world.</summary>
    const float FarLeft = -5.5f;

    Routine? motions;

    /// <summary>Carries the figure.</summary>
    [Authored] SkeletonAvatar skeletonAvatar = null!;

    [Authored] SpriteRenderer avatarShadow = null!;

    /// <summary>Says that the game loads, and blinks.</summary>
    [Authored] Graphic loadingTextImage = null!;

    bool isStandbyAvatar => skeletonAvatar.isSetuped;

    /// <param name="qiraMemberMstId">Nobody comes for 0.</param>
    public IEnumerator CreateAvatar(int qiraMemberMstId, int costumeMstId, string drawLayer, Action? callback)
    {
        if (qiraMemberMstId > 0)
        {
            var ready = false;
            skeletonAvatar.isLeft = true;
            skeletonAvatar.SetSortingInfo(drawLayer, AvatarSortingId);
            avatarShadow.SortingLayer = Layers.Index(drawLayer);
            avatarShadow.Order = AvatarShadowSortingId;
            skeletonAvatar.Setup(qiraMemberMstId, costumeMstId, () => ready = true);
            yield return Wait.Until(() => ready);
            avatarShadow.Enabled = isStandbyAvatar;
            if (isStandbyAvatar) motions = Run(PassTime());
        }
        callback?.Invoke();
    }

    public IEnumerator ClosingAvatar(float fadeTime, Action? callback)
    {
        if (isStandbyAvatar)
        {
            motions?.Stop();
            skeletonAvatar.animator!.SetBool("Dash", true);
            yield return null;
            yield return Node.MoveToWorld(Node.WorldPosition with { X = FarLeft }, fadeTime);
        }
        callback?.Invoke();
    }

    protected override void OnCreated() => avatarShadow.Enabled = false;

    protected override void OnFrame()
    {
        // rises slowly, falls faster, and rests as long as both took
        var time = (float)(World.Now % (Dark * 2));
        var part = time < fadeInTime ? time / fadeInTime : time < Dark ? (Dark - time) / fadeOutTime : 0;
        loadingTextImage.Color = loadingTextImage.Color.WithAlpha(MathF.Sin(float.DegreesToRadians(part * targetAngle)));
    }

    /// <summary>Runs and cheers in turn.</summary>
    IEnumerator PassTime()
    {
        var animator = skeletonAvatar.animator!;
        for (var runs = IEnumerableExtension.Generator.Next(2) == motionDashID; ; runs = !runs)
        {
            yield return Wait.Seconds(avatarMotionIdleTime);
            if (runs) animator.SetBool("Dash", true);
            else animator.SetTrigger("Buff");
            yield return Wait.Seconds(avatarMotionTime);
            animator.SetBool("Dash", false);
        }
    }
}
