/*
 * Gives each character a status bar and ties her damage numbers, chat bubble and target marker to
 * it. CreateStatusParts copies the template of her side, sets it up and enters it in
 * statusPartsList, the list that position updates and target marking go through; RemoveStatusParts
 * takes it out again. Positions start from the formation's standing place, which is carried from
 * the sprite camera's screen onto the UI canvas.
 */
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.Common;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Duzoru.View.QuestBattle;
using Engine;

namespace Duzoru.Manager.QuestBattle;

// What stands by each character: her bar, her numbers, her bubble, and the mark of being aimed at.
public sealed partial class QuestBattleUiManager : IAutoWordSource
{
    static readonly Vector2 xlargeBossPositionOffset = new(0, 100);

    readonly List<QuestCharacterStatusPartsViewBase> statusPartsList = [];

    [Authored] Node statusUiList = null!, questCharacterStatusPartsTemplate = null!, questEnemyStatusPartsTemplate = null!;
    [Authored] Group actionNumberUiList = null!;
    [Authored] BattleActionValuePartsList actionValuePartsList = null!;
    [Authored] CharacterChatPartsListView bubbles = null!;

    public QuestCharacterStatusPartsViewBase CreateStatusParts(Node character, int userId, SideType side, int memberRank)
    {
        var parts = (side == SideType.Lhs ? questCharacterStatusPartsTemplate : questEnemyStatusPartsTemplate).Copy(statusUiList);
        parts.Position = new Vector3(GetStatusUiPartsPosition(side, memberRank), 0);
        var bar = parts.Get<QuestCharacterStatusPartsViewBase>()!;
        // Has to come before MarkerOfGiant, which looks the member up by the bar's user id.
        bar.Init(userId, character);
        statusPartsList.Add(bar);

        // The marker is null for the player's own side and for any enemy that is not of the
        // largest size.
        actionValuePartsList.CreateActionNumberParts(bar, side == SideType.Lhs ? null : MarkerOfGiant(bar));
        bar.Numbers = actionValuePartsList;
        if (side == SideType.Lhs) bubbles.CreateCharacterChatParts(userId, parts);
        return bar;
    }

    public void RemoveStatusParts(QuestCharacterStatusPartsViewBase bar)
    {
        // Off the list first, so that later position updates and target marks do not reach a
        // released bar.
        statusPartsList.Remove(bar);
        bar.Release();
    }

    /// <summary>Where the feet of whoever stands in that place are seen on the canvas.</summary>
    public Vector2 GetStatusUiPartsPosition(SideType side, int memberRank)
    {
        var cameras = CameraManager.Instance;
        var place = QuestBattleFormationManager.Instance!.GetStandPosition(side, memberRank);
        // Two cameras are involved: one turns the place into a screen point, the other turns that
        // point into a position on statusUiList. If the second step gives none, the result is
        // zero.
        return cameras.MainUiCamera!.On(statusUiList, cameras.FrontSpriteCamera!.ToScreen(place)) ?? Vector2.Zero;
    }

    public void UpdateStatusPartsPosition()
    {
        // Side and rank are read from the bar each time, so a bar whose rank has changed moves to
        // the new place.
        foreach (var bar in statusPartsList)
            bar.Node.Position = new Vector3(GetStatusUiPartsPosition(bar.IsOwnSide ? SideType.Lhs : SideType.Rhs, bar.MemberRank), 0);
    }

    public void ShowDamage(SideType side, int userId, int damage, DamageType damageType, float scale) =>
        actionValuePartsList.ShowDamage(side, userId, damage, damageType, scale);

    // the numbers' anchors stay active, or they would stop following
    [Spare] public void HideCharacterStatus() => (statusUiList.Active, actionNumberUiList.Alpha) = (false, 0);
    [Spare] public void ShowCharacterStatus() => (statusUiList.Active, actionNumberUiList.Alpha) = (true, 1);

    public void HideTargetIcon() => statusPartsList.ForEach(static bar => bar.HideTargetMarker());

    /// <param name="memberRank">0 for no target, which changes nothing.</param>
    public void ChangeOwnTarget(int memberRank, bool isOwn)
    {
        if (memberRank == 0) return;
        // Only the given side is touched. Rank 3 with isOwn false marks the enemy at 3, clears the
        // other enemies and leaves the player's own side as it was.
        foreach (var bar in statusPartsList.Where(bar => bar.IsOwnSide == isOwn))
        {
            if (bar.MemberRank == memberRank) bar.ShowTargetMarker();
            else bar.HideTargetMarker();
        }
    }

    /// <summary>
    /// The filter runs when the caller goes through the result, not when this is called. A missing
    /// message becomes an empty one.
    /// </summary>
    public IEnumerable<(AutoWordMessage Type, string Message)> AutoWordsOf(int userId) =>
        from word in QuestBattleDataManager.Instance.QuestBattleAutoWord
        where word.userId == userId
        select ((AutoWordMessage)word.autoWordType, word.message ?? "");

    /// <summary>The numbers of the largest shadows begin higher than at their feet. The marker goes with the bar.</summary>
    static Node? MarkerOfGiant(QuestCharacterStatusPartsViewBase bar)
    {
        var size = QuestBattleMemberModelRepository.Instance.FindByUserIdAndSide(bar.UserId, SideType.Rhs)?.Size;
        // A member who is not found has a null size, which also differs from XLarge, so she gets
        // no marker.
        if (size != (int)BattleConfig.EnemySize.XLarge) return null;
        var marker = bar.Node.AddChild($"ActionValuePositionMarker{bar.UserId}");
        marker.Position = new Vector3(xlargeBossPositionOffset, 0);
        return marker;
    }
}
