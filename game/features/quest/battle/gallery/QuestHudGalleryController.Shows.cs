/*
 * Fills the HUD gallery with its buttons, each of which plays one effect on the local snapshot.
 * AddShows registers them through Show, which hides the button panel before the effect runs. Most
 * effects call the HUD directly, some go through Act or SetHp and so change HP, and a few copy an
 * authored node under the HUD's direction container.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.Chat;
using Duzoru.Model.QiraMember;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;

namespace Duzoru.Controller.Common;

// The buttons. The last ones show what no battle calls for.
public sealed partial class QuestHudGalleryController
{
    /// <summary>
    /// One fewer than the five coaches: Speak pairs them in order, and the last coach gets a stamp
    /// instead.
    /// </summary>
    static readonly string[] phrases = ["ごめん、ひと休み…", "リードしてる！このまま！", "このボスはテンポが速いから気をつけて", "<i>やった</i>"];

    /// <summary>
    /// Templates. A show copies one under Directions and works on the copy, so it can be played
    /// again.
    /// </summary>
    [Authored] Node standby = null!, special = null!, shout = null!, lateEffect = null!;
    [Authored] SpCountView spCount = null!;
    [Authored] BattleCommonTargetMarkerList aims = null!;

    static Node Directions => Ui.Node.FindDown<QuestBattleDirectionContainerView>()!.Node;

    void AddShows()
    {
        Show("Start", "スタート", () => Run(Ui.PlayWaveStart()));
        Show("Win", "勝利", () => Run(Ui.PlayWin()));
        Show("Wave", "ウェーブ", ChangeWave);
        Show("Warning", "警告", () => Run(Ui.PlayWarning()));
        Show("Clear", "クリア", () => Run(Ui.PlayClear()));
        Show("GameOver", "ゲームオーバー", () => Run(Ui.PlayGameOverStart()));
        Show("Join", "参加", () => Ui.PlayJoinMember(7, 3, static () => { }));
        Show("Leave", "リタイア", () => ((QuestCharacterStatusPartsView)Coaches[2].StatusPartsView!).ShowRetireText(static () => { }));
        Show("Speak", "吹き出し", Speak);
        Show("States", "状態", ChangeLevels);
        Show("Hurt", "ダメージ", () => Act(Shadows[0], 0, ActionFlag.Damage, 640, Coaches));
        Show("Heal", "回復", () => Act(Coaches[2], NextCard(), ActionFlag.Recovery, 300, Coaches));
        Show("Chest", "宝箱", () => Ui.IncrementRewardCount(QuestRewardType.Gold));
        Show("SpeedUp", "スピード", SpeedUp);
        Show("Trio", "バースト", () => Run(Burst()));
        Show("Fall", "倒れる", () => SetHp(Coaches.Take(1), 0));
        Show("AllFall", "全滅", () => SetHp(Coaches, 0));
        Show("Disconnect", "通信", () => OnShowPopup("DisconnectPopup", CloseSoon));
        Show("Detail", "説明", () => OnShowPopup("SkillDetailPopup", Cards.FindByAll()[0], CloseSoon));
        Show("SkillNote", "スキル", () => OnShowPopup(skillNote.Node.Name, Cards.FindByAll()[0].SkillMstId, null));
        Show("Countdown", "カウント", () => standby.Copy(Directions).Get<QuestBattleStandbyView>()!.StartCountdown(4));
        // The card's sprite is loaded first, and the copy is made in the callback, when there is
        // something to show.
        Show("Special", "特別", () => Run(QuestBattleResourceCacheManager.Instance.LoadCardSSprite(NextCard(),
            card => special.Copy(Directions).Get<QuestBattleDirectionSkillStartSpecialView>()!.Init(card, Vector3.Zero))));
        Show("Shout", "かけ声", Shout);
        Show("Late", "遅れて", () => lateEffect.Copy(Directions));
        Show("Counts", "数", () =>
        {
            // Steps through counts from 0 to 22: 20 gives 140 % 23 = 2. The next line reads nowSp
            // again and keeps the markers between 0 and 5.
            spCount.SetSpCount(spCount.nowSp * 7 % 23);
            aims.SetCount(spCount.nowSp % 6);
        });
    }

    /// <summary>
    /// The panel is open when one of its buttons is pressed, so the toggle closes it and leaves the
    /// view free. Nothing here opens it again; that takes another call of ToggleButtons.
    /// </summary>
    void Show(string name, string title, Action show) => Add(name, title, () =>
    {
        ToggleButtons();
        show();
    });

    /// <summary>
    /// Given to popups as their callback, to close the topmost one after a delay of 2.
    /// </summary>
    void CloseSoon() => After(2, () => OnHideTopPopup(null));

    void ChangeWave()
    {
        // Runs 1, 2, 3, 1, within the total of three that AddButtons sets. The stage counts its
        // rows of shadows separately, so the two do not stay in step.
        Snapshot.QuestBattle!.currentWaveNum = Snapshot.QuestBattle.currentWaveNum % 3 + 1;
        Ui.PlayWaveChange();
        Ui.UpdateWaveCount();
        Run(NextWave());
    }

    static void Speak()
    {
        var bubbles = CharacterChatPartsListView.Instance!;
        foreach (var (coach, words) in Coaches.Zip(phrases)) bubbles.DebugShowCharacterChat(words, coach.UserId);
        bubbles.ShowCharacterChat("", ChatStampMstModelRepository.Instance.GetByChatStampMstId(2), Coaches[^1].UserId);
    }

    /// <summary>
    /// Works as a switch over both sides. Members at index 0, 1, 2, 3 get attack and defence levels
    /// (-1, -1), (3, 0), (-1, 1), (3, -1). The attack level set here is never 0, so the next press
    /// finds it and clears both.
    /// </summary>
    static void ChangeLevels()
    {
        foreach (var (index, member) in Snapshot.QuestBattleGuildMember.Index())
            (member.attackEffectLevel, member.defenceEffectLevel) = member.attackEffectLevel != 0
                ? (0, 0)
                : (index % 2 * 4 - 1, index % 3 - 1);
    }

    static void SpeedUp()
    {
        Ui.SpeedUpDelayTime();
        Ui.PlayCardUpEffect();
        Ui.PlaySpGaugeEffect();
    }

    void Shout() => QuestBattleResourceCacheManager.Instance.LoadQiraMemberLSprite(
        QiraMemberMstModelRepository.Instance.GetByQiraMemberId(Own.FavoriteQiraMember1)!,
        her => shout.Copy(Directions).Get<QuestBattleDirectionBossWaveShoutView>()!.Init(her.ImageSprite, her.ImageMaterial, null));
}
