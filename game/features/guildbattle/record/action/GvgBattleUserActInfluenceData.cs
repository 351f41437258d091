/*
 * Describes one act of one player on another in a guild battle, with its kind, value and effect.
 * SetupOptional completes it from master data and has to run after skillMstId and cardMstId are
 * filled, since it looks up by both.
 */
using Duzoru.Model.GvgBattle;
using Engine;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleUserActInfluenceData
{
    public int gvgHistoryId { get; set; }
    public int actionUserId { get; set; }
    public int receivedUserId { get; set; }
    public int actionType { get; set; } // 0 default, 1 normal attack, 5 skill
    public int cardMstId { get; set; }
    public int usedSp { get; set; }
    public int skillMstId { get; set; }
    public int killed { get; set; }
    public int actionFlag { get; set; } // 1 damage, 2 recovery, 3 attack buff, 4 defence buff
    public int actionValue { get; set; }
    public int beforeHp { get; set; }
    public int attribute { get; set; } // not sent: this and the next come from master data
    public int roleType { get; set; }

    public void SetupOptional()
    {
        var skill = GvgBattleCardModelFactory.Instance.Skills.Find(skillMstId);
        var card = GvgBattleCardModelFactory.Instance.Cards.Find(cardMstId);
        // Both rows are needed: if either is missing, neither field is written, so on a fresh
        // object attribute and roleType stay 0.
        if (skill == null || card == null)
        {
            Log.Debug($"GvgBattleUserActInfluenceData:SetupOptional - SkillMst:{skillMstId} CardMst:{cardMstId}");
            return;
        }
        attribute = card.atr;
        roleType = skill.roleType;
    }
}
