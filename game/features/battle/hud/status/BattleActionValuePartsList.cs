using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.View.Common;
using Engine;
using LumoCommon;

namespace Duzoru.View.Battle;

public enum DamageType { Damage = 0, Recovery = 1 }

/// <summary>The bar of a character in either battle.</summary>
public interface IBattleStatusView
{
    Node Node { get; }
    int UserId { get; }
    int MemberRank { get; }
    bool IsOwnSide { get; }
}

/// <summary>The numbers that pop up over whoever is hit or healed. Each character has an anchor for hers.</summary>
public sealed class BattleActionValuePartsList : SceneSingleton<BattleActionValuePartsList>
{
    const float showDamageDuration = 0.5f, showDamageDelay = 0.5f, doPunchScaleDuration = 0.2f, doAnchorPosDelay = 0.4f;
    const float damageObjectDefaultScale = 1.2f, showDamageHeight = 30, showDamageDomoveYposition = 60, EdgeWidth = 10;
    const int doPunchScaleVibrate = 3, doPunchScaleElasticy = 1;

    static readonly Color damageColor = Color.White, recoveryColor = new(94 / 255f, 242 / 255f, 21 / 255f);

    readonly Dictionary<int, Node> enemyParentObjectList = [], playerParentObjectList = [];

    // a number, and an anchor
    [Authored] Node damageObject = null!, parentObject = null!;

    /// <summary>One for all characters: each number that is up makes the next begin higher.</summary>
    float showDamagePositionY = 40;

    /// <param name="positionMarker">What the numbers follow, if not the bar itself.</param>
    public Node CreateActionNumberParts(IBattleStatusView statusView, Node? positionMarker)
    {
        DestroyActionNumberParts(statusView.IsOwnSide, statusView.UserId);
        var anchor = AnchorsOf(statusView.IsOwnSide)[statusView.UserId] = parentObject.Copy(Node);
        anchor.Name = $"Value{(statusView.IsOwnSide ? "Own" : "Enemy")}{statusView.MemberRank}";
        anchor.Layer = Layers.Index(BattleConfig.ActionResultNumberLayerName);
        anchor.Get<FollowObjectPosition>()!.SetFollowObject(positionMarker ?? statusView.Node);
        return anchor;
    }

    public void DestroyActionNumberParts(bool isOwnSide, int userId)
    {
        if (AnchorsOf(isOwnSide).Remove(userId, out var anchor)) anchor.Destroy();
    }

    public void ShowDamage(bool isOwnSide, int userId, int damage, DamageType damageType, float scale)
    {
        if (!AnchorsOf(isOwnSide).TryGetValue(userId, out var anchor)) return;
        var number = damageObject.Copy(anchor);
        var text = number.Get<Text>()!;
        text.Content = $"{damage}";
        text.Color = damageType switch { DamageType.Recovery => recoveryColor, DamageType.Damage => damageColor, _ => text.Color };

        number.Scale = new Vector3(damageObjectDefaultScale * scale);
        number.PunchScale(new(damageObjectDefaultScale), doPunchScaleDuration, doPunchScaleVibrate, doPunchScaleElasticy)
            .Ease(Ease.InOutElastic);
        text.FadeTo(0, showDamageDuration).Delay(showDamageDelay).OnComplete(number.Destroy);
        number.Area!.AnchoredPosition = new Vector2(0, showDamagePositionY);
        number.Area.SlideYTo(showDamagePositionY + showDamageDomoveYposition, showDamageDuration).Delay(doAnchorPosDelay).Ease(Ease.InSine);
        Run(KeepOnScreen(number, anchor));

        // by the list's own clock: a number that goes with its character must give its height back too
        showDamagePositionY += showDamageHeight;
        new Sequence().On(this).Wait(showDamageDelay + showDamageDuration).Call(() => showDamagePositionY -= showDamageHeight);
    }

    /// <summary>The camera may leave those who are hit at the screen's edge or beyond. Their numbers are seen whole all the same.</summary>
    IEnumerator KeepOnScreen(Node number, Node anchor)
    {
        while (number.IsAlive())
        {
            var (area, width) = (number.Area!, number.Get<Text>()!.PreferredWidth * number.Scale.X);
            var room = Math.Max((Node.Area!.Rect.Width - width) / 2 - EdgeWidth, 0);
            area.AnchoredPosition = area.AnchoredPosition with { X = Math.Clamp(anchor.Position.X, -room, room) - anchor.Position.X };
            yield return null;
        }
    }

    Dictionary<int, Node> AnchorsOf(bool isOwnSide) => isOwnSide ? playerParentObjectList : enemyParentObjectList;
}
