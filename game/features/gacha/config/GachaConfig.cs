/*
 * Gathers the fixed values of the gacha screens: rarity thresholds, messages, link paths, the
 * names used in the draw animation's graph, and waiting times. Texts with numbered places are
 * templates, so the order in which a caller passes its arguments is part of each one. Being
 * constants, the values are copied into an assembly when it is compiled, so any other assembly
 * that uses them must be rebuilt after a change.
 */
namespace Duzoru.Config.Gacha;

public static class GachaConfig
{
    /// <summary>Who is surprised in the tutorial, where the player has no favourite yet.</summary>
    public const int DefaultHighRareQiraMember = 19;

    public const int CutinVoiceComment = 4, HighRareVoiceComment = 28, BirthdayGachaVoiceComment = 17;

    // from these rarities on
    public const int CardEffectRarity = 4, HighRareVoiceRarity = 3, CutInRarity = 4;

    public const string GachaEventCountDownDateValueTextLeftSide = "期間:{0}まで!!";
    public const string NoMoreGachaMessage = "引き終わりました";
    /// <summary>
    /// The three patterns differ in what went to the present box: items only, items together with
    /// cards over the holding limit, or only such cards.
    /// </summary>
    public const string GachaResultInfoValueTextPattern1 = "アイテムは<color=#fff600>プレゼントボックス</color>へ送りました";
    public const string GachaResultInfoValueTextPattern2 = "アイテムと所持数を超えたカードは<color=#fff600>プレゼントボックス</color>へ送りました";
    public const string GachaResultInfoValueTextPattern3 = "所持数を超えたカードは、<color=#fff600>プレゼントボックス</color>へ送りました";
    /// <summary>
    /// The colour is place 0 and is used twice, around the name in place 1 and around the number of
    /// draws in place 2.
    /// </summary>
    public const string GachaConfirmText = "クリスタルを使用して\n<color={0}>{1}</color>を<color={0}>{2}回</color>引きますか?";
    /// <summary>
    /// The ticket's name takes place 1, which moves the gacha's name to 2 and the number of draws
    /// to 3. Arguments made for GachaConfirmText don't fit here.
    /// </summary>
    public const string TicketGachaConfirmText = "{1}を使用して\n<color={0}>{2}</color>を<color={0}>{3}回</color>引きますか?";
    /// <summary>
    /// 10 draws for 50 give 10回: クリスタル×50. The ticket form puts the ticket's name in place 1 and
    /// the amount in place 2.
    /// </summary>
    public const string GachaTimeText = "{0}回: クリスタル×{1}", TicketGachaTimeText = "{0}回: {1}×{2}";
    public const string GachaText = "{0}回ズモ";
    public const string GachaButtonText = "{0}以上{1}確定!!", BadgeTextRarity = "★{0}", BadgeTextRarityMin = "{0}枚";
    public const string TicketNumberText = "{0}枚";
    /// <summary>
    /// Shown by GachaBaseController when the offer is over; the medal text below is its counterpart
    /// for a medal that can no longer be had.
    /// </summary>
    public const string GachaExecErrorText = "ズモの開催期間が終了しました";
    public const string GachaExecErrorMedalText = "獲得できるズモメダルが変更されたため、\nズモを引くことができませんでした";
    public const string CloseMessage = "現在開催中の{0}ズモはありません";
    public const string MedalTimeLimitText = "使用期限：{0}";
    /// <summary>
    /// The series comes first and the member second: 12 and 3 end in
    /// gachaSeriesMstId=12&amp;qiraMemberMstId=3.
    /// </summary>
    public const string ProvidesPercentageUrl = "/web/gacha/gacha_rate?gachaSeriesMstId={0}&qiraMemberMstId={1}";

    // what the animation's graph is told
    public const string ChanceUpAnimatorVariableName = "ChanceUp", CutInAnimatorVariableName = "CutIn";
    /// <summary>
    /// These strings have to match the graph letter for letter. The compiler can't check that, so a
    /// rename must be made on both sides.
    /// </summary>
    public const string SingleAnimatorVariableName = "Single", MultiOverAnimatorVariableName = "MultiOver";
    public const string StartOkAnimatorVariableName = "StartOk", RareAnimatorVariableName = "isRare";
    public const string LoopCountAnimatorVariableName = "LoopCount";
    public const string TapToNextTriggerName = "TapToNext", LoopRestartTriggerName = "LoopRestart";

    // its states before the first card
    public const string StartAnimatorStateName = "GA_start_Select", StartPlayRareCutinStateName = "GA_start_High_Rare";
    public const string CardMultiBallLoopStateName = "BallLoopState", AnimatorStateTagBallRollStart = "BallRollStart";

    // those of a single card
    public const string CardSingleAnimatorStateName = "GA_Card_1Single", CardChanceUpAnimationStateName = "GA_CardFlip_ChanceUp";
    public const string CardFlipFinSingleAnimatorStateName = "GA_CardFlip_fin_1single";
    public const string CutinSingleAnimatorStateName = "GA_Cutin_Start", CutinSingleLoopAnimatorStateName = "GA_Cutin_Loop";
    public const string CutinSingleWhiteoutAnimatorStateName = "GA_Cutin_Whiteout";

    // those of one card among several
    public const string SilhouetteAnimatorStateName = "GA_Card_10Succession_silhouette";
    public const string CardChanceUpMultiAnimationStateName = "GA_CardFlip_ChanceUp_Multi";
    /// <summary>
    /// Begins with the whole of CardFlipFinSingleAnimatorStateName, so the two can be told apart
    /// only by the full name, not by a prefix.
    /// </summary>
    public const string CardFlipAnimatorStateName = "GA_CardFlip_fin_1single_multi";
    public const string CutinMultiAnimatorStateName = "GA_Cutin_Multi_Start", CutinMultiLoopAnimatorStateName = "GA_Cutin_Multi_Loop";
    public const string CutinMultiWhiteoutAnimatorStateName = "GA_Cutin_Multi_Whiteout";

    // those of both; the white-out is a tag
    public const string CardFlipLoopAnimationStateName = "GA_CardFlip_fin_1singleLoop";
    public const string WhiteoutStateName = "Whiteout", GachaAnimationFinish = "GA_End";

    // seconds
    public const float GachaSingleAnimationSEWaitTime = 2.8f;
    /// <summary>
    /// The single draw waits three seconds longer than the other, 7.75 against 4.75.
    /// </summary>
    public const float GachaAnimationChanceUpRotationWaitTime = 4.75f, GachaSingleAnimationChanceUpRotationWaitTime = 7.75f;
}
