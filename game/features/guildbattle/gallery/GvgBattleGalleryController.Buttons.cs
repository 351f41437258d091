/*
 * Fills the gallery's four pages of buttons, each with calls to the stage, the HUD, the monitor or
 * the sample battle. Begin runs the Add methods before any stage is loaded. That works because the
 * buttons look up Ui, Stage, Monitor and Cutins when tapped and not when made. Buttons on the
 * siege page change the sample data first and then let the stage show it, and standing carries the
 * number of raised members from one tap to the next.
 */
using System.Collections;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgOutBattle;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.GvgBattle.GvgBattleMonitorContentsManager;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle;

// A page of buttons for each subject.
public sealed partial class GvgBattleGalleryController
{
    const string Art = "星降る夜のセレナーデ";
    const int CountdownSeconds = 14;

    static readonly Popup<GvgBattleRewardPopupView.InitialData> RewardPopup = new("GvgRewardPopup");

    [Authored] GvgBattleArtPopupPagerAnchorView[] dots = [];

    /// <summary>
    /// How many of the front row stand by the last call of this class's LetStand. The Raise button
    /// counts on from it.
    /// </summary>
    int standing;

    /// <summary>
    /// Looked up at each use, because Build unloads the HUD and loads a new one. A kept reference
    /// would point into the old scene.
    /// </summary>
    static GvgBattleSceneCutinRootView Cutins => Ui.Node.FindDown<GvgBattleSceneCutinRootView>()!;

    void AddStages()
    {
        AddPage("Stages", "ステージ");
        // Indexed by the number of the event type, so the titles must stand in the order of those
        // numbers. A type beyond the last title would throw while the page is being made.
        string[] events = ["通常", "大祭", "ケストラ", "ボックス"];
        foreach (var type in Enum.GetValues<GvgBattleEventType>())
            Add($"Wood{type}", $"森 {events[(int)type]}", () => Run(Build(SceneType.GvgBattleStage, type)));
        foreach (var type in Enum.GetValues<GvgBattleEventType>())
            Add($"Open{type}", $"野外 {events[(int)type]}", () => Run(Build(SceneType.GvgBattleStageKestra, type)));
        // GetValues sorts by unsigned value, which would put a negative stop last. Order sorts by
        // signed value, so the lowest stop gets the first title. Zip ends with the shorter list,
        // so a stop without a title gets no button.
        foreach (var (stop, title) in Enum.GetValues<GvgBattleStageCameraManager.DirectionType>().Order().Zip(["左へ", "真ん中", "右へ"]))
            Add($"Look{stop}", title, () => GvgBattleStageCameraManager.Instance!.MoveTo(stop));
        Add("Markers", "ターゲット", ShowMarkers);
        Add("NextDot", "ページの点", NextDot);
        Add("Meeting", "対戦画面", () =>
        {
            // The panel stays hidden until OnPlayCompleteGvgLoading closes the loading screen and
            // shows it again.
            panel.Active = false;
            var (own, enemy) = (OwnGuild, EnemyGuild);
            Ui.ShowGvgFirstTimeLoading(own.FavoriteQiraMember, own.GuildName, enemy.FavoriteQiraMember, enemy.GuildName);
        });
        Add("Rewards", "報酬", () =>
        {
            var all = GvgRewardMstModelRepository.Instance;
            Open(RewardPopup, new(all.GetResultRewardGroupByRank(), all.GetDestructionReward(), all.GetParticipationReward(), 1));
        });
    }

    void AddNotices()
    {
        AddPage("Notices", "モニター");
        Add("OwnPrepare", "奥義準備", static () => Monitor.PlayOwnArtPrepare("こもれび", Art));
        Add("OwnArt", "奥義", static () => Monitor.PlayOwnArt("ドレミ", Art));
        // The name carries tags, so the notice shows whether they are drawn as text or obeyed.
        Add("OwnArrival", "参戦", static () => Monitor.PlayOwnAddPlayer("<b>うたこ</b>", 7));
        Add("OwnSwap", "交代", static () => Monitor.PlayOwnPositionChange("ほうじ茶", "フーガ"));
        Add("EnemyPrepare", "相手の準備", static () => Monitor.PlayEnemyArtPrepare("めだか", Art));
        Add("EnemyArt", "相手の奥義", static () => Monitor.PlayEnemyArt("秋雨", Art));
        Add("EnemyArrival", "相手の参戦", static () => Monitor.PlayEnemyAddPlayer("とても長い名前のコーチさんです", 12));
        Add("EnemySwap", "相手の交代", static () => Monitor.PlayEnemyPositionChange("Luna", "どらやき"));
        Add("OwnCombo", "キラコンボ", static () => Monitor.PlayOwnQiracombo());
        Add("OwnComboEnd", "コンボ終了", static () => Monitor.OnPlayEndQiraCombo(ContentsType.OwnQiracombo));
        Add("EnemyCombo", "相手のコンボ", static () => Monitor.PlayEnemyQiracombo());
        Add("EnemyComboEnd", "相手の終了", static () => Monitor.OnPlayEndQiraCombo(ContentsType.EnemyQiracombo));
        Add("Countdown", "カウント", static () => Monitor.Run(CountDown()));
        Add("EndSoon", "まもなく終了", static () => Monitor.PlayBattleEndSoon());
        Add("Clear", "割り込み", static () =>
        {
            // The monitor is asked first whether the end notice may come now, and its contents are
            // reset only if it agrees.
            if (Monitor.CheckContentsOrder(ContentsType.BattleEndSoon)) Monitor.ResetContents();
        });
    }

    void AddSieges()
    {
        AddPage("Sieges", "石像と楽屋");
        Add("Rise", "石像", static () =>
        {
            // Full HP again, so that the Strike button has something to take off after an earlier
            // round.
            EnemyGuild.SiegeHp = GvgSampleBattle.StatueHp;
            Stage.PrepareSiegeMode();
            Stage.SetupSiegeMode();
        });
        Add("Strike", "叩く", static () =>
        {
            // Each tap takes two fifths of the full HP, 50000 * 2 / 5 = 20000. The statue goes
            // 50000, 30000, 10000, and Max then holds it at 0 instead of -10000.
            EnemyGuild.SiegeHp = Math.Max(EnemyGuild.SiegeHp - GvgSampleBattle.StatueHp * 2 / 5, 0);
            Stage.Statue?.ShowDamagedEffect();
        });
        Add("Fell", "壊す", static () =>
        {
            // The points move before the animation starts, so whatever reads them from then on
            // gets the new score.
            GvgSampleBattle.MovePoints(GvgSampleBattle.EnemyGuildId);
            Stage.PlayStatueDestroyAnimation(isReverse: true);
        });
        Add("Field", "フィールドへ", static () =>
        {
            // No rank is above this count, so the whole front row gets full HP. It calls the
            // sample battle directly, so standing keeps its value and the recovery room's checks
            // do not run.
            GvgSampleBattle.LetStand(int.MaxValue);
            Stage.ResetRecoveryModeSituation();
            Stage.ResetCharacterPosition();
            Stage.ChangeBackgroundField();
            Stage.SetupMemberPosition(GvgBattleSiegeMode.Field);
        });
        Add("Retreat", "楽屋", () =>
        {
            Stage.SetupMemberPosition(GvgBattleSiegeMode.Field);
            Stage.PrepareRecoveryMode();
            Stage.SetCharacterPositionRecovery();
            Stage.ChangeBackgroundRecovery();
            Stage.SetupMemberPosition(GvgBattleSiegeMode.Recovery);
            // Comes last, when the members have their recovery positions. It lays the whole front
            // row down and sets standing to 0, so that Raise begins with rank 1.
            LetStand(0);
        });
        // After Retreat the taps raise ranks 1 to 5 in turn. Further taps still raise the count
        // but change no HP, as the front row ends at 5.
        Add("Raise", "起こす", () => LetStand(standing + 1));
        Add("OpenDoor", "扉を開く", static () => Stage.Run(Stage.RecoveryDoorOpen(static () => { })));
        Add("Loss", "壊される", static () =>
        {
            Stage.RecoveryModeStatueBroken();
            Stage.After(1.5f, static () => Ui.PlayMiniScreenStatueDestroyLightBallEffect(null));
        });
    }

    void AddCutins()
    {
        AddPage("Cutins", "カットイン");
        Add("Start", "開始", static () => Ui.PlayBattleStartAnimation());
        Add("OwnCutin", "奥義", static () => Cutins.CutinPlayOwn(OwnGuild.FavoriteQiraMember));
        Add("EnemyCutin", "相手の奥義", static () => Cutins.CutinPlayEnemy(EnemyGuild.FavoriteQiraMember));
        Add("Reversal", "逆転", static () => Ui.PlaySiegeModeReverseCutin());
        Add("Chance", "チャンス", static () => Ui.PlayStartSiegeDrama());
        Add("Pinch", "ピンチ", static () => Ui.PlayStartRecoveryDrama());
        // The sample numbers its members in a row from the player's id, so UserId + 1 is the
        // guildmate of rank 2.
        Add("Raised", "復活", static () => Ui.PlayRecoveryCutin(Members.FindByUserId(OwnMember.UserId + 1)!, OwnMember));
        Add("StatueLost", "石像破壊", static () => Ui.ShowRecoveryModeStatueBrokenCutin());
        Add("TimeUp", "タイムアップ", static () => Ui.ShowTimeUp());
        Add("Win", "勝ち", static () => Ui.ShowResultGvgWin());
        Add("Draw", "引き分け", static () => Ui.ShowResultGvgDraw());
        Add("Lose", "負け", static () => Ui.ShowResultGvgLose());
        // ToList takes a copy of the children first, so that destroying them cannot disturb the
        // list being walked.
        Add("Away", "片づける", static () => Cutins.Node.Children.ToList().ForEach(static cutin => cutin.Destroy()));
    }

    static void ShowMarkers()
    {
        // Gives the rivals the marker numbers 0 to 3 in turn. With eight rivals each number is
        // used twice, as the fifth has index 4 and 4 % 4 is 0. Each rival needs a status part in
        // the HUD, or the lookup gives null and the call throws.
        foreach (var (index, member) in Members.FindByGuildDataId(EnemyGuild.GuildDataId).Index())
            Ui.StatusPartsList.FindByUserId(member.UserId)!.MemberTargetMarkerShow(index % 4);
        Ui.StatusPartsList.FindByUserId(OwnMember.UserId + 1)!.UserTargetMarkerShow(isOwn: true);
        Ui.StatusPartsList.FindByUserId(Members.FindByGuildDataId(EnemyGuild.GuildDataId).First().UserId)!.UserTargetMarkerShow(false);
    }

    /// <summary>The monitor runs it, so that it ends with its stage.</summary>
    static IEnumerator CountDown()
    {
        Monitor.PlayBeforeBattle();
        // Counts from 14 down to 0 with both ends shown, which makes 15 updates and 14 waits of a
        // second.
        for (var left = CountdownSeconds; left >= 0; left--)
        {
            Monitor.UpdateBeforeBattleStartTimer(TimeSpan.FromSeconds(left));
            // No wait after 0, so the timer is stopped as soon as it has shown it.
            if (left > 0) yield return Wait.Seconds(1);
        }
        Monitor.StopBeforeBattleStartTimer();
    }

    void NextDot()
    {
        // FindIndex gives -1 when no dot is lit, and -1 + 1 lights the first. From the last of
        // four dots, (3 + 1) % 4 leads back to 0. The scene must supply at least one dot, or the
        // remainder throws.
        var next = (Array.FindIndex(dots, static dot => dot.isActive) + 1) % dots.Length;
        // The dots sit in one parent, which may be hidden. Without this a lit dot could stay
        // unseen.
        dots[0].Node.Parent!.Active = true;
        foreach (var (index, dot) in dots.Index()) dot.OnActive(index == next);
    }

    /// <summary>
    /// The HP must change before the two stage calls, which look at the room after the change. The
    /// count is kept in standing on the way, for the next Raise.
    /// </summary>
    void LetStand(int count)
    {
        GvgSampleBattle.LetStand(standing = count);
        Stage.CheckDeadCondition(GvgBattleSiegeMode.Recovery);
        Stage.UpdateRecoveryDoorStatus();
    }
}
