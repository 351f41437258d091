/*
 * Builds a figure for each member of both guilds and keeps the list by which the rest of the stage
 * finds them. Init comes first, as it reads the stand points and loads the backgrounds;
 * CreateCharacterForStart then runs CreateMember for both rosters side by side. Each run makes a
 * slot, puts a dressed body into it, waits for the HUD, and at last enters the figure in
 * StageCharacterDataList. Lookups by user id and by side go through that list, so they miss a
 * figure until its run has come that far.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.Battle;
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
    [Authored] Node enemySkeletonContainer = null!, characterSkeleton = null!, characterPositionSlot = null!;

    [Authored] public Node OwnSkeletonContainer { get; set; } = null!;

    /// <summary>Everybody on both rosters, present or not, in the order in which their figures were ready.</summary>
    public List<GvgBattleStageCharacterData> StageCharacterDataList { get; } = [];

    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;

    /// <summary>
    /// Evaluated anew at each use, over the live list: figures added later are included, but
    /// nothing may be added while a loop runs over it.
    /// </summary>
    IEnumerable<GvgCharacterActionView> Figures => StageCharacterDataList.Select(static entry => entry.charActionView);

    public IEnumerator Init(Action callback)
    {
        // Runs to its end before the first yield, so the stand points are known before anything
        // waits for the backgrounds.
        GvgCharactorPositionManager.Instance.Setup();
        World.ExpectPictures([characterPositionSlot, .. BattleResourceManager.Instance!.HitEffects]);
        yield return SetupBackground(callback);
    }

    public IEnumerator CreateCharacterForStart(Action callback)
    {
        // The two guilds are built at the same time and get no callback of their own; only the end
        // of both counts.
        yield return this.RunAll(CreateGuildMembersForInitial(true, OwnGuild, null), CreateGuildMembersForInitial(false, EnemyGuild, null));
        callback();
    }

    public IEnumerator CreateGuildMembersForInitial(bool isOurSide, GvgBattleGuildModel guildModel, Action? callback)
    {
        var map = FieldMap(isOurSide);
        // All members of the guild advance together, so a frame holds one step of each of them,
        // not one step in total.
        yield return this.RunAll([.. Members.FindByGuildDataId(guildModel.GuildDataId).Select(member => CreateMember(map, member, null))]);
        callback?.Invoke();
    }

    /// <summary>A step in each frame, so that what is shown meanwhile keeps moving.</summary>
    public IEnumerator CreateMember(CharacterPositionMap standType, GvgBattleGuildMemberModel member, Action? callback)
    {
        // The slot is made and placed before the first yield, yet FindCharacterActionViewByUserId
        // gives null for this member until the entry is added near the end.
        var figure = CreateSlot(standType, member);
        var slot = figure.Node;
        yield return null;

        var body = characterSkeleton.Copy(slot);
        body.Name = GvgCharacterActionView.BodyName;
        body.Scale = new(CharacterSkeletonSize);
        body.Add<CharacterActivateView>().Setup();
        yield return null;

        slot.Get<CharacterSlotView>()!.ShowShadow();
        yield return Dress(body.Get<SkeletonAvatar>()!, member);
        figure.Init();
        // Someone can already be down when the stage is built, for instance if the player joins
        // late; the figure then has to lie there from the start.
        if (member.IsDie) figure.ApplyDeadCondition(true, force: true);
        while (GvgBattleUiManager.Instance == null) yield return null;

        // Ui merely asserts that the HUD exists, so the loop above must hold this back until it
        // does.
        var bar = Ui.StatusPartsList.CreateStatusParts(slot, member.UserId);
        // Only our side gets chat parts, and they hang on the bar, which is why the bar is made
        // first.
        if (member.IsLhs()) CharacterChatPartsListView.Instance!.CreateCharacterChatParts(member.UserId, bar.Node);
        // The side is cast by its number, so both enums have to keep the same values.
        AddStageCharacterDataList(slot, bar.Node, member.UserId, (SideType)member.Side);
        yield return null;
        callback?.Invoke();
    }

    /// <param name="statusUiParts">Not kept: the HUD finds a bar by its user id.</param>
    public void AddStageCharacterDataList(Node character, Node statusUiParts, int userId, SideType side) => StageCharacterDataList.Add(new()
    {
        userId = userId, side = side, characterObject = character,
        characterSlotView = character.Get<CharacterSlotView>()!, charActionView = character.Get<GvgCharacterActionView>()!,
    });

    public GvgCharacterActionView? FindCharacterActionViewByUserId(int userId) => Entry(userId)?.charActionView;

    /// <summary>The member's figure has stood there since the start, played by the server.</summary>
    public void OnAddMember(int userId) => Bar(userId)?.ReInit();

    static GvgBattleCharacterStatusPartsView? Bar(int userId) => Ui.StatusPartsList.FindByUserId(userId);

    static IEnumerator Dress(SkeletonAvatar avatar, GvgBattleGuildMemberModel member)
    {
        avatar.isLeft = !member.IsLhs();
        // The wait is capped: an avatar that never reports back can't hold up the whole start.
        yield return Together.AwaitAtMost(Pictures.Patience,
            done => avatar.Setup(member.FavoriteQiraMember, member.CurrentCostumeMstId, done));
        avatar.SetAnimatorLayerWeight(0, 1);
        // Blanks all layers, so it has to come before Entry is played, which it would otherwise
        // wipe out.
        avatar.SetBlankStateForAllLayer();
        avatar.AnimatorPlay("Entry", 0, 0);
    }

    GvgCharacterActionView CreateSlot(CharacterPositionMap standType, GvgBattleGuildMemberModel member)
    {
        var slot = characterPositionSlot.Copy(member.IsLhs() ? OwnSkeletonContainer : enemySkeletonContainer);
        slot.Name = member.IsLhs() ? $"Own{member.MemberRank}" : $"Enemy{member.MemberRank}";
        // Set in world space, and so only after the copy has its container, whose own place then
        // doesn't matter.
        slot.WorldPosition = GetStandPosition(standType, member);
        // A figure on the right is mirrored by a negative width, and the body copied into the slot
        // is mirrored with it.
        slot.Scale = new(member.IsRhs() ? -1 : 1, 1, 1);
        slot.Get<CharacterSlotView>()!.SetActiveSelfMarker(member.IsOwn());

        var figure = slot.Add<GvgCharacterActionView>();
        figure.StandMapNumber = standType;
        // Taken from the model as it is now. When members change rows later, the new rank doesn't
        // reach the figure by itself.
        figure.StandPositionNumber = member.MemberRank;
        figure.UserId = member.UserId;
        figure.MemberRank = member.MemberRank;
        figure.RoleType = member.RoleType;
        figure.IsFront = member.IsFront();
        figure.IsOwn = member.IsOwn();
        figure.IsOurSide = member.IsOurSide();
        return figure;
    }

    /// <summary>
    /// Null for an unknown user, and for one whose figure is still being made.
    /// </summary>
    GvgBattleStageCharacterData? Entry(int userId) => StageCharacterDataList.Find(entry => entry.userId == userId);
    IEnumerable<GvgCharacterActionView> Side(bool isOurs) => Figures.Where(figure => figure.IsOurSide == isOurs);
}
