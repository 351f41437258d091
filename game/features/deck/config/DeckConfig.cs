/*
 * Gathers the popup names, size limits and Japanese texts of the deck scenes. The controllers open
 * popups by these names and fill the {0} of a text with a number just before they show it. What
 * that number means differs from text to text.
 */
namespace Duzoru.Config.Deck;

public static class DeckConfig
{
    public const string DeckMenuPopup = "DeckMenuPopup";
    public const string CardInfoTypePopupParts = "CardInfoTypePopupParts";
    public const string DeckBatchCompletePopup = "DeckBatchCompletePopup";

    // the most that anybody can have; the player's own limits come with her level
    public const int MaxDeckCardCount = 20;
    /// <summary>
    /// ReasonAgainst compares the player's own sub deck limit with this to choose between the two
    /// texts on card numbers.
    /// </summary>
    public const int MaxSubDeckCardCount = 10;
    public const int LongestName = 10;

    /// <summary>Tiles on a page.</summary>
    public const int DeckCardViewCount = 10;

    public const string NormalDeckText = "メインデッキ編成";
    public const string SubDeckText = "サブデッキ編成";

    public const string DeckDeleteConfirmMessage = "デッキを削除しますか?";
    public const string ErrorDeckDeleteGvgMessage = "ギルドバトル使用中デッキは削除できません";
    public const string ErrorEditDeckNameMessage = "デッキ名を設定してください";
    /// <summary>
    /// 枚以上 includes its number, so {0} is the first count refused: a limit of 20 is shown as 21.
    /// </summary>
    public const string ErrorEditCardNumMessage1 = "{0}枚以上の編成はできません";
    /// <summary>
    /// Used while the player's limit is below the ceiling. With 12 of 20 it names 13.
    /// </summary>
    public const string ErrorEditCardNumMessage2 = "現在のコーチLv.では{0}枚以上の編成は\nできません";
    public const string ErrorEditDeckCostMessage = "コストが上限を超えているため\n編成できません";
    public const string ErrorEditSameCardMessage = "同一シリーズの同メンバーカードは\n同じデッキに編成できません";
    public const string ErrorEditSameMainDeckCardMessage = "同一シリーズの同メンバーカードが\nメインデッキに編成されているため編成できません";
    public const string ErrorNotSelectCardMessage = "カードが1枚も選択されていません";
    public const string DeckUpdateConfirmMessage = "変更は保存されませんが\nよろしいですか?";
    /// <summary>
    /// まで includes its number too, but as the last one allowed, so {0} is the limit itself.
    /// </summary>
    public const string ErrorDeckCopyMessage = "作成できるデッキの数は{0}個までです";
    /// <summary>
    /// Shown when saving in the card selection; the next text belongs to the edit scene.
    /// </summary>
    public const string ErrorGvgBattleStartMessage1 = "ギルドバトル開始{0}分前または開戦中のため\nデッキを編成できません";
    public const string ErrorGvgBattleStartMessage2 = "ギルドバトル開始{0}分前または開戦中のため\nデッキを変更できません";
    public const string SetSubDeckRecommendCompleteMessage = "サブデッキを一括おすすめで編成しました";
    public const string ResetSubDeckConfirmMessage = "サブデッキに編成されている\n全てのカードを一括リセットします\nよろしいですか？";
    public const string ResetSubDeckCompleteMessage = "サブデッキを一括リセットしました";

    public const string SettingGuildBattleText = "ギルドバトルに使用中";
    public const string SettingDeckChangeText = "デッキチェンジで使用中";
}
