/*
 * Runs the battle's real stage on a snapshot filled by hand. Begin waits for the common scene and
 * the sound, adds the stage and HUD scenes, writes five coaches into the snapshot, creates their
 * figures, brings the first wave and then calls AddButtons, which a subclass may replace. Most
 * buttons build a deed in Act and give it to QuestBattlePlayManager; others put a motion into the
 * action queue directly. NextWave replaces the right side and the background. Figures are made
 * from the snapshot, so its members must be there before Create runs.
 */
using System.Collections;
using Duzoru.AssetBundle.Background;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour.QuestActionType;

namespace Duzoru.Controller.Common;

/// <summary>The quest battle's stage without a server: a button for each kind of act.</summary>
public class QuestStageGalleryController : BaseController, IQuestBattleUIEventHandler
{
    protected const int FullHp = 2400;

    static readonly PlainPopup Comment = new("QuestBattleJoinMeCommentPopup");

    /// <summary>Rows of shadows, as waves may bring them together.</summary>
    static readonly int[][] waves =
        [[11, 11, 12], [21, 22, 22, 23], [38, 31, 31], [48, 41, 41], [68, 61, 61], [78, 71, 71], [33198, 33191, 33191]];

    static readonly string[] names = ["あなた", "こもれび", "ドレミのコーチさん", "<b>うたこ</b>", "Rin"];

    /// <summary>
    /// The button is a template: Add copies it into buttons for each act.
    /// </summary>
    [Authored] protected Node buttons = null!, button = null!;

    QuestBattleActionBehaviour actions = null!;
    /// <summary>
    /// The number of the latest deed. Records of one deed share it, and Level uses whether it is
    /// even.
    /// </summary>
    protected int history;
    /// <summary>
    /// The wave starts at -1 because NextWave counts up before it reads, so the first is row 0. Ids
    /// also count up first: coaches 2 to 5 get 101 to 104, and the first shadow 105.
    /// </summary>
    int wave = -1, lastId = 100, nextCard, nextSkill;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    protected static QuestBattleUiManager Ui => QuestBattleUiManager.Instance!;
    protected static QuestBattleDataManager Snapshot => QuestBattleDataManager.Instance;
    static QuestBattleCharacterManager Characters => QuestBattleCharacterManager.Instance!;
    protected static List<QuestBattleCharacterBase> Coaches => Characters.On(SideType.Lhs);
    /// <summary>
    /// A new list at each call, without the dead, so an act does not hit a shadow that has already
    /// fallen.
    /// </summary>
    protected static List<QuestBattleCharacterBase> Shadows => Characters.On(SideType.Rhs).FindAll(shadow => !shadow.IsDeadStatus());

    /// <summary>
    /// The death is queued, not played at once, so it takes its turn among the other actions.
    /// </summary>
    public void OnEnemyDeadProcess(int receiveUserId, int actionUserId) => actions.Enqueue(ActionEnemyDead, SideType.Rhs, receiveUserId);

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene && SoundManager.Instance!.IsReady);
        BackCanvas.Instance?.Add(null, null);
        SoundManager.Instance?.LoadCueSheet("login/se_quest_common", isStreamingFiles: false);
        // Needed before any figure is created, since Create may queue a boss's entrance.
        actions = Node.Add<QuestBattleActionBehaviour>();
        // Each scene is awaited before the next step, because the lines below use the managers and
        // views these scenes bring.
        yield return Together.Await(done => OnAddSceneStart("QuestPlayBattleStage", done));
        yield return Together.Await(done => OnAddSceneStart("QuestPlayBattleUI", done));
        // there is nobody to talk to
        Ui.BattleChatTop.Node.Active = false;
        yield return QuestBattleResourceManager.Instance!.LoadResourceAsync();
        QuestBattleStageRewardList.Instance!.Init(Ui.GetRewardPositions());

        // Starts from an empty snapshot; members added before this would be lost.
        Snapshot.Clear();
        var costumes = Rdb.Instance.GetDataSync<CostumeMstRecord>();
        // Rank 1 gets the player's own id, which makes it the member found as one's own. Roles run
        // 2, 3, 1, 2, 3 and favourites 19, 25, 1, 7, 13.
        for (var rank = 1; rank <= 5; rank++)
            Snapshot.QuestBattleGuildMember.Add(new(new()
            {
                userId = rank == 1 ? Snapshot.OwnUserId : ++lastId, guildDataId = (int)SideType.Lhs, memberRank = rank,
                name = names[rank - 1], roleType = rank % 3 + 1, hp = FullHp, maxHp = FullHp,
                favoriteQiraMember1 = (13 + rank * 6) % 30, currentCostumeMstId = costumes[rank % costumes.Count].costumeMstId,
            }));
        yield return Create(SideType.Lhs);
        yield return NextWave();
        // Last, so no button can be pressed before the figures and managers its act needs are
        // there.
        AddButtons();
    }

    protected virtual void AddButtons()
    {
        Ui.Node.Find("Main/View")!.Active = false;
        Add("Attack", "攻撃", () => Act(Coaches[1], 0, ActionFlag.Damage, 120, Shadows.Take(1)));
        Add("Skill", "スキル", () => Act(Coaches[0], NextCard(), ActionFlag.Damage, 480, Shadows));
        Add("Heal", "回復", () => Act(Coaches[2], NextCard(), ActionFlag.Recovery, 300, Coaches));
        Add("Buff", "アップ", () => Act(Coaches[3], NextCard(), Level(), 1, Coaches));
        Add("Debuff", "ダウン", () => Act(Coaches[4], NextCard(), Level(), -1, Shadows));
        Add("Blow", "シャドウ", () => Act(Shadows.FirstOrDefault(), 0, ActionFlag.Damage, 80, Coaches.Take(1)));
        Add("ShadowSkill", "シャドウの技", ShadowSkill);
        // The killed mark makes the receiver fall on the stage, while Act still keeps the HP in
        // the snapshot at 1 or more.
        Add("Fall", "倒れる", () => Act(Shadows.FirstOrDefault(), 0, ActionFlag.Damage, 999, Coaches.TakeLast(1), killed: 1));
        Add("Revive", "復活", () => Coaches.ForEach(coach => actions.Enqueue(ActionPlayerRevive, coach.Side, coach.UserId)));
        Add("Defeat", "倒す", () => Act(Coaches[0], NextCard(), ActionFlag.Damage, 999, Shadows, killed: 1));
        Add("Collect", "宝箱", () => QuestBattleStageRewardList.Instance!.CollectAll(null, null));
        Add("Wave", "次へ", () => Run(NextWave()));
        Add("Burst", "バースト", () => actions.Enqueue(ActionPlayerTeamBurstMotion, SideType.Lhs, Coaches[0].UserId));
        // A method group, not a lambda: the manager is looked up now, when the button is added,
        // and must already exist.
        Add("Stop", "止める", QuestBattlePlayManager.Instance!.PlayEnemyStopEffect);
        Add("Resume", "動かす", QuestBattlePlayManager.Instance.StopEnemyStopEffect);
        Add("Warp", "ワープ", () => actions.Enqueue(ActionPlayerJoinRoomMember, SideType.Lhs, Coaches[1].UserId));
        Add("Victory", "勝利", () => Coaches.ForEach(coach => actions.Enqueue(ActionPlayerVictory, coach.Side, coach.UserId)));
        Add("JoinMe", "登場", QuestBattleStageDirectionManager.Instance!.PlayJoinMe);
        Add("Comment", "ひとこと", () => Open(Comment));

        // Read at the press, before Act raises the number: an even history gives the attack
        // change, an odd one the defence change.
        ActionFlag Level() => history % 2 == 0 ? ActionFlag.AttackBuff : ActionFlag.DefenceBuff;
    }

    protected void Add(string name, string title, Action act)
    {
        var added = button.Copy(buttons);
        added.Name = name;
        // The copy is switched on here, so the template itself may stay hidden.
        added.Active = true;
        added.FindDown<Text>(inactiveToo: true)!.Content = title;
        added.Get<Button>()!.OnClick.Add(act);
    }

    /// <summary>
    /// Creates the figures of all members the repository finds on one side, and ends when they are
    /// all made.
    /// </summary>
    IEnumerator Create(SideType side)
    {
        var members = QuestBattleMemberModelRepository.Instance.FindBySide(side);
        // Enemies stand in a formation worked out from the whole group, so it is set before the
        // first of them is created.
        if (side == SideType.Rhs) QuestBattleFormationManager.Instance!.SetupEnemyFormationPosition(members);
        yield return this.RunAll(members.Select(member => Characters.CreateCharacter(member, null)));
        foreach (var character in Characters.On(side))
        {
            // A boss is left to its entrance action; the others are shown at once.
            if (character.IsEnemyBoss) actions.Enqueue(ActionEnemyBossAppear, side, character.UserId);
            else character.ShowCharacterAllParts();
        }
    }

    protected IEnumerator NextWave()
    {
        // Figures and records of the old wave go together. Otherwise Create would find the old
        // members again and build them a second time.
        Characters.RemoveCharacterOnSide(SideType.Rhs);
        Snapshot.QuestBattleGuildMember.RemoveAll(member => member.guildDataId == (int)SideType.Rhs);
        var rows = Rdb.Instance.GetDataSync<QuestEnemyMstRecord>();
        // Seven rows, then the first again: the eighth call has wave 7, and 7 % 7 is 0.
        foreach (var (index, id) in waves[++wave % waves.Length].Index())
        {
            var row = rows.Find(row => row.questEnemyMstId == id)!;
            Snapshot.QuestBattleGuildMember.Add(new(new() { userId = ++lastId, guildDataId = (int)SideType.Rhs, memberRank = index + 1 })
            {
                questEnemyMstId = id, kind = row.kind, size = row.size, isBoss = row.isBoss, attribute = row.attribute,
                name = row.name, hp = FullHp, maxHp = FullHp,
                skeletonResourceName = row.skeletonResourceName, assetBundleName = row.skeletonAssetBundleName,
            });
            // Tied to its shadow by the id just given. The treasure types run 1, 2, 3, 1 along the
            // row.
            Snapshot.QuestBattleEnemyReward =
                [.. Snapshot.QuestBattleEnemyReward, new() { enemyDataId = lastId, treasureType = index % 3 + 1 }];
        }
        // One area for each different background. They turn by their own count, so the same
        // shadows may return before another picture.
        var areas = Rdb.Instance.GetDataSync<QuestAreaMstRecord>().DistinctBy(area => area.bgResourceName).ToList();
        var place = areas[wave % areas.Count];
        var loader = QuestBackgroundAssetLoader.Instance;
        yield return loader.CreateImage(place.assetBundleName!, place.bgResourceName!, null);
        QuestBattleResourceManager.Instance!.BackgroundBattle.Get<QuestBattleBackgroundView>()!.SetupImage(loader.GetSpriteImages());
        yield return Create(SideType.Rhs);
    }

    /// <summary>Goes through all attributes and rarities that look different.</summary>
    protected int NextCard()
    {
        // One card for each pair of rarity and attribute, the rarest first. The fixed order lets
        // the running index visit each pair once before it starts over.
        var cards = Rdb.Instance.GetDataSync<CardMstRecord>().Where(card => card.rare >= 3 && card.qira > 0)
            .DistinctBy(card => (card.rare, card.atr)).OrderByDescending(card => card.rare).ThenBy(card => card.atr).ToList();
        return cards[nextCard++ % cards.Count].id;
    }

    /// <summary>Goes through all skills, each with the deed that its row has an effect for.</summary>
    void ShadowSkill()
    {
        var skills = Rdb.Instance.GetDataSync<QuestEnemySkillMstRecord>().DistinctBy(skill => skill.skillMstId).ToList();
        var skill = skills[nextSkill++ % skills.Count];
        // The part of the effect's name before the @ is the kind of deed: "Damage@x" would give
        // Damage with 90. For the rest, the order of the enum decides: what comes before
        // DefenceBuff changes the attack. Only the two buffs count as +1, all others as -1.
        var (flag, value) = Enum.Parse<ActionDetailFlag>(skill.hitEffectName!.Split('@')[0]) switch
        {
            ActionDetailFlag.Damage => (ActionFlag.Damage, 90),
            ActionDetailFlag.Recovery => (ActionFlag.Recovery, 90),
            var change => (change < ActionDetailFlag.DefenceBuff ? ActionFlag.AttackBuff : ActionFlag.DefenceBuff,
                change is ActionDetailFlag.AttackBuff or ActionDetailFlag.DefenceBuff ? 1 : -1),
        };
        // Harm goes to the coaches, healing and buffs to the shadows' own side.
        Act(Shadows.FirstOrDefault(), skill.questEnemySkillMstId, flag, value, flag == ActionFlag.Damage || value < 0 ? Coaches : Shadows);
    }

    /// <summary>
    /// Builds one deed as the records a battle would report, one for each receiver, has it played,
    /// and then brings the snapshot's HP up to date.
    /// </summary>
    protected void Act(QuestBattleCharacterBase? actor, int card, ActionFlag flag, int value,
        IEnumerable<QuestBattleCharacterBase> all, int killed = 0)
    {
        // FirstOrDefault finds no actor when all shadows have fallen; the press then does nothing.
        if (actor == null) return;
        history++;
        // ToArray fixes the records now, so that beforeHp holds the HP from before the change
        // below.
        var records = all.Select(receiver => new QuestBattleUserActInfluenceData
        {
            questHistoryId = history, actionUserId = actor.UserId, actionGuildDataId = (int)actor.Side, cardMstId = card,
            receivedUserId = receiver.UserId, receivedGuildDataId = (int)receiver.Side,
            actionFlag = (int)flag, actionValue = value, killed = killed, beforeHp = receiver.Member.Hp,
        }).ToArray();
        QuestBattlePlayManager.Instance!.OnUserAct(new() { influence = records, comboCount = -1 });

        // nobody falls here unless a button says so
        var change = flag switch { ActionFlag.Damage => -value, ActionFlag.Recovery => value, _ => 0 };
        // From 2400, three hits of 999 lead to 1401, 402 and 1. Healing stops at 2400. The lower
        // limit holds for buffs too, so a coach set to 0 comes back to 1.
        foreach (var member in all.Select(static receiver => receiver.Member)) member.Hp = Math.Clamp(member.Hp + change, 1, FullHp);
    }
}
