/*
 * Plays a whole team burst on local data, in the order the burst manager needs: clear the old
 * container, load the resources, build a new container, let the players join, start, attack. The
 * routine waits until the sequence reports its end and then brings the card button back.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Util;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.Common;

public sealed partial class QuestHudGalleryController
{
    /// <summary>A burst of three, so that two comets fizzle. Its attack comes before the wood is there, and has to be remembered.</summary>
    IEnumerator Burst()
    {
        var burst = QuestBattleTeamBurstManager.Instance!;
        // A second press during a burst ends here, so the running one keeps its container.
        if (burst.IsPlaySequence) yield break;
        burst.Init();
        SoundManager.Instance?.LoadCueSheet(BattleSounds.Config.BgmTeamBurst.cueSheetName!, isStreamingFiles: true);
        burst.DestroyTeamBurstContainer();
        yield return burst.LoadResourceAsync();
        yield return Together.Await(Begin);
        Ui.ShowCardButton();

        // Together.Await supplies done, and StartTeamBurst receives it; the routine above goes on
        // only once it is called.
        void Begin(Action done)
        {
            burst.TeamBurstContainerInit();
            // The first three coaches join with selectIndex 1, 2, 3 and symbols 1, 8, 15.
            burst.JoinPlayer(new()
            {
                prepareTeamBurstInfluence = [.. Coaches.Take(3).Select((coach, i) => new QuestBattlePrepareTeamBurstInfluenceData
                {
                    actionUserId = coach.UserId, selectIndex = i + 1, teamBurstSymbolMstId = 1 + 7 * i, teamBurstCardMstId = NextCard(),
                })],
            });
            burst.TeamBurstPlayerEffectPlay(Own.UserId);
            burst.StartTeamBurst(done);
            // Sent right after the start, without waiting for done. Each living shadow gets a
            // record with a history number of its own, whereas Act uses one number for a whole
            // deed.
            burst.AttackExecute(
                new() { sub1EffectType = (int)TeamBurstEffectType.AttackDefenceBuff, sub2EffectType = (int)TeamBurstEffectType.EnemyStop },
                [.. Shadows.Select(shadow => new QuestBattleTeamBurstInfluenceData
                {
                    name = "こだまの三重唱", actionType = (int)TeamBurstEffectType.MainAttack, actionLevel = 3, actionValue = 777,
                    receivedUserId = shadow.UserId, questHistoryId = ++history,
                })]);
        }
    }
}
