/*
 * Keeps the list of characters on the stage and answers who stands where, by side together with
 * user id or rank. Setup empties the list and hands the player markers to the formation manager;
 * CreateCharacter then makes a slot, waits until the member is built and lists her. Lookups,
 * hiding, showing and removal work on that list, so a figure that isn't in it can't be reached
 * from here. Showing passes through Showable, which leaves out dead shadows, while hiding takes
 * everybody.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.QuestBattle;
using LumoCommon;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Puts coaches and shadows on the stage, and is the one place where they are found again.</summary>
public sealed class QuestBattleCharacterManager : SceneSingleton<QuestBattleCharacterManager>
{
    /// <summary>
    /// Holds a pair of side and user id once at most, as long as additions go through AddCharacter.
    /// </summary>
    readonly List<QuestBattleCharacterBase> characterList = [];

    static QuestBattleResourceManager Resources => QuestBattleResourceManager.Instance!;

    public void Setup()
    {
        // The list goes first, so that characters of an earlier setup are no longer found.
        Clear();
        QuestBattleFormationManager.Instance!.SetPlayerPositionMapData(Resources.SkeletonCharacterPositionMap[0]);
    }

    /// <summary>Forgets the characters; they stay on the stage.</summary>
    public void Clear() => characterList.Clear();

    /// <summary>The character ends up hidden: whoever plays her entrance shows her.</summary>
    public IEnumerator CreateCharacter(QuestBattleMemberModel memberModel, Action? callback)
    {
        var character = CreateCharacterSlot(memberModel.Side);
        // Listed only after this wait, because AddCharacter compares the side and user id of the
        // finished character. Until then lookups don't find her.
        yield return Run(character.CreateMember(memberModel, null));
        if (memberModel.IsOwn()) character.CharacterSlotView.SetActiveSelfMarker(true);
        AddCharacter(character);
        callback?.Invoke();
    }

    /// <summary>
    /// Any side but Lhs gets an enemy slot in the enemy container.
    /// </summary>
    public QuestBattleCharacterBase CreateCharacterSlot(SideType side) => side == SideType.Lhs
        ? Resources.CharacterPositionSlot.Copy(Resources.OwnSkeletonContainer).Add<QuestBattleCharacterPlayer>()
        : Resources.EnemyPositionSlot.Copy(Resources.EnemySkeletonContainer).Add<QuestBattleCharacterEnemy>();

    public void AddCharacter(QuestBattleCharacterBase character)
    {
        // With a pair that is already listed, the earlier character stays the one that lookups
        // find.
        if (GetCharacterBySideAndUserId(character.Side, character.UserId) == null) characterList.Add(character);
    }

    public QuestBattleCharacterBase? GetCharacterBySideAndUserId(SideType side, int userId) =>
        characterList.Find(character => character.Side == side && character.UserId == userId);

    public QuestBattleCharacterBase? GetCharacterBySideAndMemberRank(SideType side, int memberRank) =>
        characterList.Find(character => character.Side == side && character.MemberRank == memberRank);

    public QuestBattleCharacterBase? GetTarget(ActionDetailData detail) =>
        GetCharacterBySideAndUserId(detail.TargetSide, detail.TargetUserId);

    /// <summary>Nothing for a side without characters; <see cref="On"/> gives an empty list instead.</summary>
    public List<QuestBattleCharacterBase>? GetCharacterListBySide(SideType side) => On(side) is { Count: > 0 } found ? found : null;

    /// <summary>
    /// FindAll builds a new list, so callers may remove characters while they walk through the
    /// result.
    /// </summary>
    public List<QuestBattleCharacterBase> On(SideType side) => characterList.FindAll(character => character.Side == side);

    [Spare] public int GetCharactorSideCount(SideType side) => On(side).Count;

    public List<QuestBattleCharacterBase> GetCharacterLhsDeadList() => On(SideType.Lhs).FindAll(character => character.IsDeadStatus());

    public QuestBattleCharacterBase? GetBossCharacter() => characterList.Find(character => character.IsEnemyBoss);

    /// <summary>
    /// Asks the model, not the figure, whether the shadow is dead: the figure can still be visible
    /// after its model has died. A shadow without a model doesn't count.
    /// </summary>
    public bool IsExistVisibleDeadEnemy() => On(SideType.Rhs).Exists(shadow =>
        shadow.IsVisible && QuestBattleMemberModelRepository.Instance.FindByUserIdAndSide(shadow.UserId, SideType.Rhs)?.IsDead() == true);

    public void RemoveCharacterBySideAndUserId(SideType side, int userId)
    {
        if (GetCharacterBySideAndUserId(side, userId) is not { } character) return;
        // Taken off the list before the figure is removed, so no lookup finds a character that is
        // being taken down.
        characterList.Remove(character);
        character.RemoveMember();
    }

    public void RemoveCharacterOnSide(SideType side)
    {
        // Called as a static method because On(side).Reverse() would pick List's own Reverse,
        // which returns nothing. On gives a copy, so the removals don't disturb the loop.
        foreach (var character in Enumerable.Reverse(On(side))) RemoveCharacterBySideAndUserId(side, character.UserId);
    }

    /// <summary>
    /// An id that isn't on the side is passed over silently.
    /// </summary>
    public void HideCharacter(SideType side, int userId) => GetCharacterBySideAndUserId(side, userId)?.HideCharacterAllParts();
    /// <summary>
    /// Does nothing for a dead shadow, even when its id matches; a dead coach is shown.
    /// </summary>
    public void ShowCharacter(SideType side, int userId) => Showable(side).Find(one => one.UserId == userId)?.ShowCharacterAllParts();

    public void HideLhsCharacter(IEnumerable<int> userIds) => userIds.ToList().ForEach(id => HideCharacter(SideType.Lhs, id));
    public void ShowLhsCharacter(IEnumerable<int> userIds) => userIds.ToList().ForEach(id => ShowCharacter(SideType.Lhs, id));

    public void HideCharacterBySide(SideType side) => On(side).ForEach(character => character.HideCharacterAllParts());
    public void ShowCharacterBySide(SideType side) => Showable(side).ForEach(character => character.ShowCharacterAllParts());

    public void HideCharacterStatusBySide(SideType side) => On(side).ForEach(character => character.HideStatusParts());
    public void ShowCharacterStatusBySide(SideType side) => Showable(side).ForEach(character => character.ShowStatusParts());

    /// <summary>
    /// Reaches only the coaches listed at this moment; one who is added later keeps her own speed.
    /// QuestBattleLhsCharacterAnimatorDefaultSpeed sets the speed back to 1.
    /// </summary>
    public void QuestBattleLhsCharacterAnimatorSpeedUp() => On(SideType.Lhs).ForEach(character => character.SetAnimationSpeed(2));
    public void QuestBattleLhsCharacterAnimatorDefaultSpeed() => On(SideType.Lhs).ForEach(character => character.SetAnimationSpeed(1));

    /// <summary>A fallen coach lies on the stage; a beaten shadow is gone.</summary>
    List<QuestBattleCharacterBase> Showable(SideType side) => On(side).FindAll(one => side == SideType.Lhs || !one.IsDeadStatus());
}
