/*
 * Plays a fixed list of lines in a text field, moving on by one with each OnNextTalk. Initialize
 * picks the lines for the given type and shows the first. ShowTalk displays the line at the
 * current index or, past the last one, empties the view and the list and tells the controller
 * which talk has ended.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Tutorial;
using Engine;

namespace Duzoru.View.Tutorial;

public enum TutorialNaviType { GachaStart = 0 }

/// <summary>The navigator says a few lines of his own, one for each tap, and tells the scene when he is through.</summary>
public sealed class TutorialNaviParts : Component
{
    public sealed record TalkData(string talk, TalkData.Emotion emotion = default, TalkData.Position position = default)
    {
        public enum Emotion { Normal = 0 }
        public enum Position { Top = 0, Bottom = 1, Middle = 2 }
    }

    static readonly TalkData[] gachaStart =
    [
        new("ちっす！オイラが「ぴこさん」っす！\nこの世界のいろいろな説明はオイラがしてやるっすよ！"),
        new("まずはこの新型ズモっすな！"),
        new("ズモを引くためには、クリスタルかチケットが必要なんすけど…"),
        new("今回は初めての起動だからサービスっす！\nこの「10回引く」を押してみるっす！"),
    ];

    /// <summary>
    /// Holds copies of the references, so clearing it leaves the static lines intact for another
    /// talk. Empty means that no talk is running.
    /// </summary>
    readonly List<TalkData> talkDataList = [];
    TutorialNaviType tutorialNaviType;
    int currentTalkIndex;

    [Authored] Text naviTalkText = null!;
    [Authored] Image naviCharacterImage = null!;

    public void Initialize(TutorialNaviType tutorialNaviType)
    {
        (this.tutorialNaviType, currentTalkIndex) = (tutorialNaviType, 0);
        if (tutorialNaviType == TutorialNaviType.GachaStart) talkDataList.AddRange(gachaStart);
        ShowTalk();
    }

    public void OnNextTalk()
    {
        // an impatient tap must not end the talk a second time
        if (talkDataList.Count == 0) return;
        currentTalkIndex++;
        ShowTalk();
    }

    void ShowTalk()
    {
        // Past the end this gives null, which ends the talk: with four lines the indexes are 0 to
        // 3, and the fourth tap asks for 4.
        var line = talkDataList.ElementAtOrDefault(currentTalkIndex);
        naviTalkText.Content = line?.talk ?? "";
        naviCharacterImage.Enabled = line != null;
        if (line != null) return;
        // Cleared before the controller is told, so a talk that it starts from within the handler
        // keeps its lines.
        talkDataList.Clear();
        BaseController.Tell<ITutorialNaviEventHandler>(controller => controller.OnFinishNaviTalk(tutorialNaviType));
    }
}
