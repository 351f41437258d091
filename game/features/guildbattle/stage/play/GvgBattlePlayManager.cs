using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>Puts both guilds on the stage and has them play what the server tells. It decides only who stands and walks where.</summary>
public sealed partial class GvgBattlePlayManager : SceneSingleton<GvgBattlePlayManager>
{
    [Authored] Node ownSkeletonContainer = null!, enemySkeletonContainer = null!;
    [Authored] Node characterSkeleton = null!, characterPositionSlot = null!;

    public List<GvgBattleStageCharacterData> StageCharacterDataList { get; } = [];
    public Node OwnSkeletonContainer => ownSkeletonContainer;

    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;

    /// <summary>Her whole guild follows the player's row: behind, she has a place of her own where she can be seen.</summary>
    static CharacterPositionMap OwnMap => OwnMember.IsFront() ? CharacterPositionMap.NormalOurFront : CharacterPositionMap.NormalOurBack;

    public IEnumerator Init(Action callback)
    {
        GvgCharactorPositionManager.Instance.Setup();
        callback();
        yield break;
    }

    public IEnumerator CreateCharacterForStart(Action callback)
    {
        yield return this.RunAll(CreateGuildMembersForInitial(true, OwnGuild, null), CreateGuildMembersForInitial(false, EnemyGuild, null));
        callback();
    }

    public IEnumerator CreateGuildMembersForInitial(bool isOurSide, GvgBattleGuildModel guildModel, Action? callback)
    {
        var map = isOurSide ? OwnMap : CharacterPositionMap.NormalEnemyFront;
        yield return this.RunAll([.. Members.FindByGuildDataId(guildModel.GuildDataId).Select(member => CreateMember(map, member, null))]);
        callback?.Invoke();
    }

    public IEnumerator CreateMember(CharacterPositionMap standType, GvgBattleGuildMemberModel member, Action? callback)
    {
        var isLhs = member.IsLhs();
        var slot = characterPositionSlot.Copy(isLhs ? ownSkeletonContainer : enemySkeletonContainer);
        (slot.Name, slot.Scale) = ($"{(isLhs ? "Own" : "Enemy")}{member.MemberRank}", new(isLhs ? 1 : -1, 1, 1));
        var figure = slot.Add<GvgCharacterActionView>();
        (figure.UserId, figure.StandMapNumber) = (member.UserId, standType);

        var body = characterSkeleton.Copy(slot);
        (body.Name, body.Scale) = (GvgCharacterActionView.BodyName, new(CharacterSkeletonSize));
        var avatar = body.Get<SkeletonAvatar>()!;
        avatar.isLeft = !isLhs;
        yield return Together.Await(done => avatar.Setup(member.FavoriteQiraMember, member.CurrentCostumeMstId, done));
        avatar.SetAnimatorLayerWeight(0, 1);
        avatar.SetBlankStateForAllLayer();
        avatar.AnimatorPlay("Entry", 0, 0);
        figure.Init();
        figure.ApplyDeadCondition(member.IsDie, force: true);
        figure.MovePositionCharacter(slot, figure.Home, isAnimation: false);
        yield return Wait.Until(static () => GvgBattleUiManager.Instance != null);

        var bar = Ui.StatusPartsList.CreateStatusParts(slot, member.UserId);
        if (isLhs) CharacterChatPartsListView.Instance!.CreateCharacterChatParts(member.UserId, bar.Node);
        AddStageCharacterDataList(slot, member.UserId, isLhs ? SideType.Lhs : SideType.Rhs);
        callback?.Invoke();
    }

    public void AddStageCharacterDataList(Node character, int userId, SideType side) => StageCharacterDataList.Add(new()
    {
        userId = userId, side = side, characterObject = character,
        characterSlotView = character.Get<CharacterSlotView>()!, charActionView = character.Get<GvgCharacterActionView>()!,
    });

    public GvgCharacterActionView? FindCharacterActionViewByUserId(int userId) => Entry(userId)?.charActionView;

    public Vector3 GetStandPosition(CharacterPositionMap standType, GvgBattleGuildMemberModel member) =>
        GvgCharactorPositionManager.Instance.GetStandPosition(member.IsOwn(), standType, member.MemberRank);

    public void OnAddMember(int userId) => Ui.StatusPartsList.FindByUserId(userId)?.ReInit();

    /// <summary>A siege leaves everybody where she is.</summary>
    public void SetupMemberPosition(GvgBattleSiegeMode mode)
    {
        if (mode is GvgBattleSiegeMode.Siege or GvgBattleSiegeMode.TransitionOffensive) return;
        var isRoom = IsRoom(mode);
        if (isRoom) SetCharacterPositionRecovery();
        else ResetCharacterPosition();
        if (!isRoom) gvgSiegeEnemyManager?.Pause();
        EnemyViewChange(!isRoom);
        CharacterPositionReset();
    }

    public void CharacterPositionReset()
    {
        foreach (var figure in Figures)
        {
            figure.ResetMemberData();
            figure.MovePositionCharacter(figure.Node, figure.Home, isAnimation: false);
            StatusPartsPositionChange(figure.UserId, figure.Home);
        }
    }

    public void ResetCharacterPosition()
    {
        foreach (var figure in Figures) figure.StandMapNumber = figure.IsOurSide ? OwnMap : CharacterPositionMap.NormalEnemyFront;
    }

    public void SetCharacterPositionRecovery()
    {
        foreach (var figure in Side(isOurs: true)) figure.StandMapNumber = CharacterPositionMap.Recovery;
    }

    public void EnemyViewChange(bool flag)
    {
        foreach (var figure in Side(isOurs: false))
        {
            figure.SetActiveCharacterObject(flag);
            if (Ui.StatusPartsList.FindByUserId(figure.UserId) is not { } bar) continue;
            bar.Node.Active = flag;
            bar.ReInit();
        }
    }

    public void StatusPartsPositionChange(int userId, Vector3 position)
    {
        if (Ui.StatusPartsList.FindByUserId(userId) is not { } bar) return;
        bar.UpdatePosition(position);
        bar.ReInit();
    }

    static bool IsRoom(GvgBattleSiegeMode mode) => mode is GvgBattleSiegeMode.Recovery or GvgBattleSiegeMode.TransitionDefensive;

    GvgBattleStageCharacterData? Entry(int userId) => StageCharacterDataList.Find(entry => entry.userId == userId);
    IEnumerable<GvgCharacterActionView> Figures => StageCharacterDataList.Select(static entry => entry.charActionView);
    IEnumerable<GvgCharacterActionView> Side(bool isOurs) => Figures.Where(figure => figure.IsOurSide == isOurs);
}
