/*
 * Builds the guild battle's stage and HUD on a ShellWorld and offers tests a small vocabulary for
 * playing it. The constructor fills the shared databases, configuration and downloads first, then
 * adds the scenes and creates the characters, since these steps draw on that data. A test calls
 * Act to change the member records and report the act to the stage, moves time with Advance or
 * Until, and reads the outcome through Figure, Bar, ShownHp and Effects. The managers are
 * singletons, so their data is shared beyond this object.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Manager.Battle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Character;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon.Core.Local;

namespace Tests.Features.GuildBattle;

/// <summary>Stage and HUD without a server or a state. The player's guild has the ids 1 to 7, by rank; the other 11 to 17.</summary>
sealed class GvgStageWorld : IDisposable
{
    public const int Player = 2, FullHp = 1000;

    /// <summary>
    /// Seconds that one shell frame is reckoned to last; Advance and the limit in Until depend on
    /// it.
    /// </summary>
    const float Frame = 0.05f;

    readonly ShellWorld shell = new();
    /// <summary>
    /// Everything follows from the id: 16 belongs to guild 16 / 10 + 1 = 2, has rank 16 % 10 = 6
    /// and so stands in party 2, as ranks above 5 do.
    /// </summary>
    readonly Dictionary<int, GvgBattleGuildMemberRecord> members = Enumerable.Range(1, 7).Concat(Enumerable.Range(11, 7)).ToDictionary(
        static id => id, static id => new GvgBattleGuildMemberRecord
        {
            userId = id, name = $"coach{id}", guildDataId = id / 10 + 1, memberRank = id % 10, partySequence = id % 10 <= 5 ? 1 : 2,
            hp = FullHp, maxHp = FullHp, roleType = 1, favoriteQiraMember = 1, currentCostumeMstId = 1,
        });

    /// <summary>
    /// Counts the acts, so that effects of one Act share a number and the next Act gets a higher
    /// one.
    /// </summary>
    int historyId;

    public GvgStageWorld()
    {
        Rdb.Instance.Replace([new QiraMemberMstRecord { qiraMemberMstId = 1, assetBundleName = "member1", skinColorType = 1 }]);
        Rdb.Instance.Replace([new CostumeMstRecord { costumeMstId = 1, assetBundleName = "dress", leftResourceName = "L",
            rightResourceName = "R" }]);
        LoadedConfig.SetLoadedConfig(new() { chatConfig = new() { maxFreeMessageLength = 40 } });
        Downloaded.Put("Common/dress", "L01", "R01");
        Downloaded.Put("Common/member1", "AvatarHead001");
        // The list holds the same record objects as members, which is where Apply later changes
        // the hp.
        GvgBattleDataManager.Instance.Refill(new()
        {
            gvgData = new() { ownGuildDataId = 1, enemyGuildDataId = 2, siegeMode = 1 }, general = new(), member = [.. members.Values],
            guild = [new() { guildDataId = 1, side = 1 }, new() { guildDataId = 2, side = 2 }],
        });
        GvgBattleDataManager.Instance.user = new() { userId = Player };

        // the tests' own camera sees every layer, and would be taken for the stage's
        shell.World.Cameras.First(static camera => camera.Node.Name == "Eye").Enabled = false;
        foreach (var root in shell.BuildScene("GvgBattleUI").Concat(shell.BuildScene("GvgBattleStage"))) shell.Stage.Scene!.Add(root);
        GvgCharactorPositionManager.Instance.Setup();
        // Creation runs as a coroutine; the second that follows gives it time to finish before the
        // members are put in their places.
        Stage.Run(Stage.CreateCharacterForStart(static () => { }));
        Advance(1);
        Stage.SetupMemberPosition(GvgBattleSiegeMode.Field);
    }

    public GvgBattlePlayManager Stage => GvgBattlePlayManager.Instance!;

    public IEnumerable<string> Effects =>
        BattleResourceManager.Instance!.EffectViewSlot.Children.Select(static effect => effect.Name.Split('(')[0]);

    public static Vector3 Spot(CharacterPositionMap map, string name) => GvgCharactorPositionManager.FindSpot(map, name)!.WorldPosition;

    public GvgBattleGuildMemberRecord Member(int userId) => members[userId];
    public GvgCharacterActionView Figure(int userId) => Stage.FindCharacterActionViewByUserId(userId)!;
    public GvgBattleCharacterStatusPartsView Bar(int userId) => GvgBattleUiManager.Instance!.StatusPartsList.FindByUserId(userId)!;
    public string ShownHp(int userId) => Bar(userId).Node.Find(userId < 10 ? "OwnHp" : "EnemyHp")!.Get<Text>()!.Content;

    /// <summary>As a state does it: first the models, then the stage.</summary>
    public void Act(int actor, params (int Receiver, ActionFlag Flag, int Value)[] effects)
    {
        historyId++;
        Stage.OnUserAct(new() { influence = [.. effects.Select(effect => Apply(actor, effect.Receiver, effect.Flag, effect.Value))] });
    }

    /// <summary>
    /// Rounding keeps a quotient just below a whole number from losing a frame: 1 second gives 20
    /// frames. Less than half a frame moves nothing.
    /// </summary>
    public void Advance(float seconds) => shell.Frames((int)MathF.Round(seconds / Frame));

    /// <summary>
    /// Looks before it advances, so a condition that already holds costs no time. It gives up after
    /// 200 frames, which is 10 seconds.
    /// </summary>
    public void Until(Func<bool> holds)
    {
        for (var frames = 0; !holds(); frames++)
        {
            Assert.True(frames < 200, "it never came to that");
            Advance(Frame);
        }
    }

    public void Dispose() => shell.Dispose();

    /// <summary>
    /// Changes the record and describes the change for the stage. The hp stays within 0 and FullHp,
    /// but actionValue keeps the full amount: 1200 damage to 1000 hp leaves 0, reports 1200 and
    /// sets killed. Flags other than damage and recovery leave the hp alone.
    /// </summary>
    GvgBattleUserActInfluenceData Apply(int actor, int receiver, ActionFlag flag, int value)
    {
        var member = members[receiver];
        member.hp = Math.Clamp(member.hp + flag switch { ActionFlag.Damage => -value, ActionFlag.Recovery => value, _ => 0 }, 0, FullHp);
        return new()
        {
            gvgHistoryId = historyId, actionUserId = actor, receivedUserId = receiver, actionFlag = (int)flag, actionValue = value,
            killed = member.hp == 0 ? 1 : 0,
        };
    }
}
