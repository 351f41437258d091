/*
 * Plays the tutorial as a chain of short starts that share one Starts, so each script finds the
 * progress the one before it left behind. A script stops in the midst of a step, and the next taps
 * Start and waits for or taps what that step shows. The scripts therefore can't be reordered, and
 * changing where one ends means changing how the next begins. The last start has to reach MyPage
 * with nothing in between.
 */
namespace Tests;

public class NewcomerTests
{
    /// <summary>
    /// All of this is pasted into one press line of a script, so each piece but the last must end
    /// in a space. Without it two names would run together, as in "Shown/OkShown/Burst".
    /// </summary>
    const string ThroughQuests = "MiniConversationPopup/Tap Story 000ButtonAreaSelectParts Stage1 Stage2 Stage3 Window/Ok Shown/Ok "
        + "Shown/Burst View/Burst Water Willow Maple Linden Cedar Rowan "
        + "Skills/Card1 Skills/Card2 Skills/Card3 Skills/Card4 Cards/Supply Foot/Ok CoachLevelUp/Touch";

    /// <summary>Each start ends in the midst of a step, and the next one begins with that step.</summary>
    [Fact]
    public async Task Who_leaves_the_tutorial_goes_on_where_they_were()
    {
        // One for the whole test: with a new one for each script the player would begin from
        // nothing again.
        using var starts = new Starts();
        await starts.Play("""
            tap Start
            tap LegalPopupParts/Window/Agree
            wait object IntroductionWebViewPopupParts
            """);
        // The agreement was given in the start before, so LegalPopupParts isn't tapped again. This
        // one stops right after Quiz/Yes, before the download is confirmed as complete.
        await starts.Play("""
            tap Start
            tap DataDownloadConfirmPopup/Window/Ok
            tap Quiz/Yes
            """);
        // The download popup and the quiz come once more, since the last start ended within that
        // step. This time the other answer is given, and the download is followed to its end.
        await starts.Play("""
            tap Start
            tap DataDownloadConfirmPopup/Window/Ok
            tap Quiz/No
            tap DataDownloadCompletePopup/Window/Ok
            wait scene TutorialWorldIntroduction
            """);
        await starts.Play("""
            tap Start
            tap Main/Skip
            tap Stage/Skip
            wait text あなたが、新しいコーチ？
            tap Stage/Skip
            wait text ここが、トリベルの部屋だよ。
            """);
        // It waits first for the very text at which the start before it ended, which shows that
        // the step is begun again and not passed over.
        await starts.Play("""
            tap Start
            wait text ここが、トリベルの部屋だよ。
            advance 2
            tap MiniConversationPopup/Tap
            tap FirstDraw
            tap Taps/Screen
            tap Taps/Skip
            tap Result/Next
            wait text わあ、すごい！
            advance 2
            tap MiniConversationPopup/Tap
            advance 2
            tap MiniConversationPopup/Tap
            wait text 仲間が増えたっす！
            """);
        await starts.Play("""
            tap Start
            tap Stage/Skip
            wait text 大事な質問
            tap Stage/Skip
            tap Member19
            tap CommonConfirmPopup/Window/Ok
            wait text しました
            """);
        // The name typed here must turn up in what is said next: "りん" becomes "りんコーチ".
        await starts.Play("""
            tap Start
            tap Stage/Skip
            tap TutorialEditNamePopup/Window/Field
            type "りん"
            tap TutorialEditNamePopup/Window/Ok
            wait text りんコーチ
            """);
        await starts.Play("""
            tap Start
            tap Stage/Skip
            wait no object Gift
            wait text わたしのカード
            tap Stage/Skip
            wait text コーチのおうちみたいなもの
            """);
        // This literal is interpolated for the sake of ThroughQuests. The stretch up to MyPage is
        // long, hence its own limit of 900.
        await starts.Play($"""
            tap Start
            press Stage/Skip MiniConversationPopup/Tap Shown/Quest until scene QuestMenuTop
            press {ThroughQuests} until scene MyPage within 900
            """);
        await starts.Play("""
            tap Start
            press MiniConversationPopup/Tap Shown/Mission until text ごほうびがあるの。 within 60
            """);
        // a receipt that is refused brings the guide back; one whose answer never arrives has passed the step all the same
        await starts.Play("""
            tap Start
            wait text ごほうびがあるの。
            tap MiniConversationPopup/Tap
            wait text 押してみて。
            trouble "/api/mission/get_mission_reward=11063"
            tap Receive
            tap CommonOKPopup/Window/Ok
            wait text ごほうびがあるの。
            tap MiniConversationPopup/Tap
            wait text 押してみて。
            trouble "/api/mission/get_mission_reward=lost"
            tap Receive
            wait text リトライしますか？
            """);
        // The last start ended with the receipt's answer lost. Here the guide goes on with the
        // text after it, and no script taps Receive again.
        await starts.Play("""
            tap Start
            wait text ひととおりわかるよ。
            tap MiniConversationPopup/Tap
            wait text このカード。
            tap MiniConversationPopup/Tap
            wait text もらえるよ！
            tap MiniConversationPopup/Tap
            wait text ところへ行こう。
            tap MiniConversationPopup/Tap
            wait text もう一人前っす！
            """);
        await starts.Play("""
            tap Start
            wait text もう一人前っす！
            tap Stage/Skip
            wait scene QuestMenuTop
            """);
        // The tutorial is over: after Start no popup is tapped and nothing is skipped on the way
        // to MyPage.
        await starts.Play("""
            tap Start
            wait scene MyPage
            """);
    }
}
