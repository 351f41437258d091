namespace Duzoru.Config.QuestBattle;

/// <summary>The quest battle's pace, in seconds.</summary>
public interface IQuestBattleConfig
{
    float WaveChangeDuration => 1.0f;

    /// <summary>What a revival costs.</summary>
    int CrystalCountToRecovery => QuestBattleDefaultConfig.RevivalPrice;

    float ActionOutboundDuration => 0.67f;
    float ActionOutboundDurationShort => 0.2f;
    float ActionInboundDuration => 0.5f;
    float ActionInboundDurationShort => 0.2f;
    float ActionCasterOutboundDuration => 0.3f;
    float ActionCasterOutboundDurationShort => 0.2f;
    float ActionCasterInboundDuration => 0.3f;
    float ActionCasterInboundDurationShort => 0.2f;
    float ActionAttackChargeTime => 0.1f;
    float ActionAttackAfterWaitTime => 0.3f;
}

public class QuestBattleDefaultConfig : IQuestBattleConfig
{
    public const int RevivalPrice = 100; // crystals; the texts of two popups say it too
    public const int FIRST_QUEST_STAGE_MST_ID = 1;
    public const string TeamBurstExecutingMessage = "チームバースト中です。しばらくお待ちください。";
}
