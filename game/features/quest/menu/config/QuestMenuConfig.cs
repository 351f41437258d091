using Duzoru.Data.QuestOutBattle;
using LumoCommon.Util;

namespace Duzoru.Config.QuestMenu;

/// <summary>The quest menu's numbers and words.</summary>
public static partial class QuestMenuConfig
{
    public const int BannarSizeW_Top = 336;
    public const int BannarSizeH_Top = 84;
    public const int StaminaRecoveryCoinNum = 100;
    public const int UnSelectNum = -1;
    public const int QuestFirstAreaMstId = 1;
    public const int QuestFirstAreaLastStageMstId = 5;
    public const int QuestJoinPlayerMax = 5;
    public const int JoinCoachMax = 4;

    /// <summary>By how many percent each card of a favourite in the deck, supporters too, raises the love points of a win.</summary>
    public const int LovePercentForACard = 1;

    public const string DebugImageFilePath = "Image/Duzoru/QuestMenu/DammyImage/";

    public const string JoinQuestInfoMessage = "フォロワーやギルドメンバーの\nクエストを手伝おう!!";
    public const string UserBoostItemConfirmMessage = "【{0}】を使用しますか？";
    public const string UserBoostItemCautionMessage = "※{0}を使用中の場合、\n効果時間が上書きされます";
    public const string NotPossessingBoostItemMessage = "ブーストアイテムを所持していません。\n購入ページへ行きますか？";
    public const string JoinQuestModeBottonExplainMessage = "クリアでフレンドメダルGET!!";
    public const string JoinQuestNoneEntryMessage = "共闘クエストが見つかりません";
    public const string JoinQuestOverTimeMessage = "クエスト参加可能時間を過ぎています";
    public const string CouldNotjoinMessage = "共闘クエストに参加できませんでした";
    public const string OpenCompletePopupMessage = "{0}を開放しました";
    public const string OpenItemQuestTimeOverMessage = "クエスト開放期間を過ぎています";

    /// <summary>The key, how many of it, the area, and for how long.</summary>
    public const string OpenPopupMessage = "{0}を{1}個使用して\n<color=#fff600>{2}</color>を<color=#fff600>{3}</color>開放しますか？";

    public const string CoachLeveupMemberText = "レベルアップおめでとうございます！コーチ！";
    public const string CoachLeveupMemberTextOverTwenty = "この調子で頑張りましょう！コーチ！";
    public const string CoachLeveupMemberTextOverForty = "コーチ、どんどん強くなってますね！素敵です！";
    public const string CoachLeveupMemberTextOverSixty = "さすがコーチです！いつも頼りにしてます♪";
    public const string CoachLeveupMemberTextOverEighty = "コーチの事、すっごく頼りにしてます♪";
    public const string CoachLeveupMemberTextSubDeck = "コーチ、サブデッキが開放されました！";

    public static readonly int JoinGroupTypeMax = Enum.GetValues<JoinGroupType>().Length;

    /// <summary>By <see cref="JoinCoachRestrictionType"/>.</summary>
    public static readonly IReadOnlyList<string> JoinCoachRestrictionTypeName = ["制限無し", "グループ制限", "コーチ制限"];

    /// <summary>By <see cref="JoinQuestRestrictionsType"/>.</summary>
    public static readonly IReadOnlyList<string> JoinQuestRestrictionsMessage = ["なし", "コーチLv.{0}以上", "戦闘力{0:#,0}以上", "{0}をクリア"];

    public static string QuestFriendMedalLimitText => $"フレンドメダル入手上限に達しています(1日{LoadedConfig.QuestMaxMedalNumEachDay}枚まで)";

    /// <summary>Values count in whole hundreds. A kind of campaign that this client doesn't know has no caption.</summary>
    public static string GetCampaignText(int campaignType, int campaignValue)
    {
        var type = (CampaignType)campaignType;
        if (!Enum.IsDefined(type)) return "";
        var (format, value) = type == CampaignType.HalfStamina
            ? (CampaignValueFormat.Division, campaignValue == 0 ? "なし" : "半減")
            : (CampaignValueFormat.Multiplication, (object)(campaignValue / 100));
        return EnumString.ToLabel(type) + EnumString.ToLabel(format).Filled(value);
    }

    /// <summary>What a stage costs under its campaign: half, rounded down, or with the value 0 nothing.</summary>
    public static string GetStaminaValueText(CampaignListRecord? campaign, int useStamina) =>
        campaign?.campaignType != (int)CampaignType.HalfStamina ? $"{useStamina}" : campaign.campaignValue == 0 ? "0" : $"{useStamina / 2}";

    public static string GetCoachLeveupMemberText(int level) => level switch
    {
        60 or 70 or 80 or 90 or 100 or 110 => CoachLeveupMemberTextSubDeck,
        >= 80 => CoachLeveupMemberTextOverEighty,
        >= 60 => CoachLeveupMemberTextOverSixty,
        >= 40 => CoachLeveupMemberTextOverForty,
        >= 20 => CoachLeveupMemberTextOverTwenty,
        _ => CoachLeveupMemberText,
    };
}
