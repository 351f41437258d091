/*
 * Holds what the battle's states share, as extensions of their base class or plain helpers that
 * read the current battle and write to the HUD. On a tick, a state calls ObservationArtStatus,
 * which either plays newly announced arts or updates both guilds' art timers, and ShowStanding,
 * which redraws the player's figures. ChangeAiMode is the one that talks to the server, and
 * changes HUD and model only after a successful answer.
 */
using Duzoru.Config;
using Duzoru.Config.GvgBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using LumoCommon.Manager.Sound;
using static Duzoru.Controller.GvgBattle.GvgBattleFsm.GvgBattleFsmBase;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>What several states do. Here: arts, auto play, voices and the numbers of a tick.</summary>
public static partial class GvgBattleFsmBaseExt
{
    public static void BlockPartySequenceChange(this GvgBattleFsmBase fsm) =>
        GvgBattleFsmBase.Controller.OnShowOkPopup("通常モード時以外では\nポジションチェンジができません", null, null);

    public static void PlayFieldBgm(this GvgBattleFsmBase fsm, IGvgBattleSoundConfig soundConfig)
    {
        // the last spurt's music goes on where a siege has cut it off
        var isLastSpurt = CurrentBattle.IsLastSpurt;
        SoundManager.Instance?.Play(isLastSpurt ? soundConfig.BgmBattleEndSoon : soundConfig.BgmField, isLastSpurt);
    }

    public static void OnPlayQiraMemberVoice(this GvgBattleFsmBase fsm, VoiceComment comment, int member) =>
        GvgSounds.Say(member, (int)comment);

    public static void OnPlayAvatarVoiceAll(this GvgBattleFsmBase fsm, VoiceComment comment) => GvgSounds.SayTogether(comment);

    /// <param name="isAi">Nothing for the other mode.</param>
    public static void ChangeAiMode(this GvgBattleFsmBase fsm, bool? isAi)
    {
        // Kept in a local so that both callbacks clear the flag on the very session that set it,
        // even if another has taken its place by then.
        var session = Session;
        // One request at a time: further calls are dropped until the answer or the error has come.
        if (session.isChangingAiMode) return;
        session.isChangingAiMode = true;
        // Null flips the present state, so a player on auto gets false; a given value is sent as
        // it is.
        var next = isAi ?? !OwnMember.IsAuto;
        GvgBattleApi.ChangeAiMode(next, answer =>
        {
            // Cleared before the checks, or a refusal would lock the switch for good.
            session.isChangingAiMode = false;
            if (!answer.success || !fsm.IsBattleOn) return;
            Ui.ChangeAiMode(next);
            OwnMember.ChangeAiMode(isAi: next, isAuto: next);
        }, _ => session.isChangingAiMode = false);
    }

    public static void ObservationArtStatus(this GvgBattleFsmBase fsm, GvgBattleSystemScheduleInfoRes schedule)
    {
        // Matches only a list with at least one entry. The timers are left alone in such a tick.
        if (schedule.artHistory.artInfluence is [_, ..] announced)
        {
            fsm.InterpretArtInfluenceData(announced);
            return;
        }
        Ui.UpdateArtTimer(OwnGuild);
        Ui.UpdateArtTimer(EnemyGuild);
    }

    public static void InterpretArtInfluenceData(this GvgBattleFsmBase fsm, GvgBattleArtInfluenceData[]? influences)
    {
        // One use of an art may arrive as several effects with a common history id. Effects with
        // ids 7, 7 and 8 make two groups, and so at most two directions.
        foreach (var group in (influences ?? []).Where(static effect => effect != null).GroupBy(static effect => effect.gvgHistoryId))
        {
            // After sorting, the effect with the lowest actionFlag speaks for the group: its
            // actor, phase and name are used below.
            var art = group.OrderBy(static effect => effect.actionFlag).ToList();
            if (Members.FindByUserId(art[0].actionUserId) is not { } actor) continue;
            // The actor's side chooses between the own and the enemy version. Phases other than
            // Execute and Prepare match no case and play nothing.
            switch ((ArtActionFlag)art[0].artActionFlag, actor.IsLhs())
            {
                case (ArtActionFlag.Execute, true): Ui.PlayOwnArtDirection(art); break;
                case (ArtActionFlag.Execute, false): Ui.PlayEnemyArtDirection(art); break;
                case (ArtActionFlag.Prepare, true): GvgBattleFsmBase.Monitor.PlayOwnArtPrepare(actor.Name, art[0].name ?? ""); break;
                case (ArtActionFlag.Prepare, false): GvgBattleFsmBase.Monitor.PlayEnemyArtPrepare(actor.Name, art[0].name ?? ""); break;
            }
        }
    }

    /// <summary>Whether the player is on auto, her SP, both combos and the bonus, as every mode shows them.</summary>
    internal static void ShowStanding()
    {
        var (ui, own, guild) = (Ui, OwnMember, OwnGuild);
        ui.ChangeAiMode(own.IsAuto);
        ui.SetSp(own.GvgSp, own.GvgSpMax);
        ui.SetRecoverySpButtonInteractable(!own.IsMaxSp);
        // The alert starts at the threshold itself, not just below it, and stays off while auto
        // play is on.
        ui.AlertRecoverySpImageInteractable(!own.IsAuto && own.GvgSp <= recoverySpAlertValue);
        ui.SetSpRecoverState(own.IsAi ? own.AiModeStatus : 0, own.NextAiActivateTime);
        ui.SetEnemyGuildComboCount(EnemyGuild.ComboCount, isImmediately: true);
        ui.SetCurrentComboCount(guild.ComboCount, isImmediately: false);
        ui.UpdateComboLimitMater(CurrentBattle.Time, guild.ComboResetTime);
        ui.UpdateComboRate(guild.ComboRate, guild.IsMaxComboCount);
        ui.SetGuildYaleBonusValue(guild.CardBonusRatio);
    }
}
