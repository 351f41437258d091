using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Server.Battles;

namespace Server.QuestBattle;

/// What one act did, as clients want it: one record for each kind of effect on each receiver, however often it struck.
sealed class Act(int historyId, Fighter actor, int cardMstId = 0, int skillMstId = 0, int usedSp = 0)
{
    public Fighter Actor => actor;
    public List<QuestBattleUserActInfluenceData> Records { get; } = [];

    public static int SideOf(Fighter fighter) => (int)(fighter is Singer ? SideType.Lhs : SideType.Rhs);

    /// Before the effect is applied, so that the record has the HP that it found.
    public QuestBattleUserActInfluenceData Note(Fighter receiver, ActionFlag flag, int value)
    {
        var record = Records.Find(record => record.receivedUserId == receiver.Id && record.actionFlag == (int)flag);
        if (record == null) Records.Add(record = Blank(receiver, flag));
        record.actionValue += value;
        return record;
    }

    QuestBattleUserActInfluenceData Blank(Fighter receiver, ActionFlag flag) => new()
    {
        questHistoryId = historyId,
        actionUserId = actor.Id,
        actionGuildDataId = SideOf(actor),
        receivedUserId = receiver.Id,
        receivedGuildDataId = SideOf(receiver),
        actionType = (int)(skillMstId == 0 ? ActionType.NormalAttack : ActionType.Skill),
        usedSp = usedSp,
        cardMstId = cardMstId,
        skillMstId = skillMstId,
        actionFlag = (int)flag,
        beforeHp = receiver.Hp,
    };
}
