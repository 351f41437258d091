using System.Collections;
using Duzoru.AssetBundle.Tutorial;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestBattle;
using Duzoru.Model.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using static Duzoru.Manager.Tutorial.TutorialManager;
using static Duzoru.View.Common.MiniConversationPopup;

namespace Duzoru.Manager.QuestBattle;

// The first three battles. Each wave names what it teaches, and the guide then says a few words about a part of the HUD.
public sealed partial class QuestBattleUiManager
{
    const int inGameTutorialQuestPlay1GroupNumber = 5, inGameTutorialQuestPlay2GroupNumber = 6, inGameTutorialQuestPlay3GroupNumber = 3;
    const int tutorialTeamBurstGaugeMaxValue1 = 40, tutorialTeamBurstGaugeMaxValue2 = 80, tutorialTeamBurstGaugeMaxValue3 = 100;
    const string inGameMiniTutorialAssetBumdleName = "questminitutorialtips", BeatTheBoss = "ボスシャドウを倒せ!";
    const float CutinTime = 3;

    static readonly Dictionary<TutorialType, (int FirstGroup, string[] Tips)> lessons = new()
    {
        [TutorialType.QuestPlay1] = (inGameTutorialQuestPlay1GroupNumber, ["QuestTutorialInfo004Image", "QuestTutorialInfo005Image"]),
        [TutorialType.QuestPlay2] = (inGameTutorialQuestPlay2GroupNumber, ["QuestTutorialInfo004Image"]),
        [TutorialType.QuestPlay3] =
            (inGameTutorialQuestPlay3GroupNumber, ["QuestTutorialInfo001Image", "QuestTutorialInfo002Image", "QuestTutorialInfo003Image"]),
    };

    [Authored] QuestBattleTutorialStepCutinView questBattleTutorialStepCutinView = null!;
    [Authored] Node tutorialChatCoverImage = null!, skillCardButtonList = null!, spParts = null!;
    [Authored] Image cardsFinger = null!;

    List<TutorialMiniStoryMstModel> tutorialMiniStoryMstModelList = [];
    List<Node> tips = [];
    ObjectArrow? finger;
    int firstGroup;
    bool isTutorial;

    static QuestBattleController? Tutorial => QuestBattleController.Instance;

    Node BurstButton => questBattleTeamBurstButtonView.Node;

    /// <summary>That of the hand; without any, the supply takes the place of the row.</summary>
    Node FirstCard =>
        skillCardButtonList.FindAllDown<QuestBattleSkillCardButtonView>().FirstOrDefault(static card => card.IsActivate())?.Node
        ?? skillCardButtonList;

    public void SetupTutorial()
    {
        isTutorial = true;
        MenuButtonDisable();
        AiModeChangeButtonActivate(false);
        SetTutorialChatCover();
        if (Tutorial?.TutorialType is not { } kind || !lessons.TryGetValue(kind, out var lesson)) return;
        firstGroup = lesson.FirstGroup;
        TutorialMiniStoryMstModelRepository.Instance.GetByTutorialMstId((int)kind, lines => tutorialMiniStoryMstModelList = lines);
        Run(LoadTutorialTipsSprite(inGameMiniTutorialAssetBumdleName, lesson.Tips, pictures => tips = pictures));
    }

    public void SetTutorialChatCover() => tutorialChatCoverImage.Active = true;

    /// <summary>The guide shows copies of the objects; these stay hidden.</summary>
    public IEnumerator LoadTutorialTipsSprite(string assetBundleName, IEnumerable<string> names, Action<List<Node>> callback)
    {
        var pictures = new List<Node>();
        foreach (var name in names)
        {
            var picture = mainView.AddChild(name);
            picture.Active = false;
            pictures.Add(picture);
            var loader = QuestMiniTutorialAssetLoader.Instance;
            yield return loader.LoadQuestInTutorialTipsSprite(inGameMiniTutorialAssetBumdleName, name, sprite =>
            {
                if (sprite != null) ((Image)picture.Add(new Image { Sprite = sprite, CatchesTaps = false })).SetNativeSize();
            });
        }
        callback(pictures);
    }

    public void PlayQuestPlay1Tutorial() =>
        PlayStep(("攻撃をしてみよう!", [skillCardButtonList], true), ("カードを補充しよう!", tips, true), (BeatTheBoss, [], true));

    public void PlayQuestPlay2Tutorial() =>
        PlayStep(("いろいろなスキルを使おう!", [skillCardButtonList], true), ("残りSPに気を付けよう!", [spParts], false), (BeatTheBoss, [], true));

    public void PlayQuestPlay3Tutorial() => PlayStep(
        ("バーストゲージを溜めよう!", [BurstButton], false),
        ("さらにバーストゲージを溜めよう!", [BurstButton], false),
        ("チームバーストを発動しよう!", tips, true));

    public IEnumerator PlayTutorial(MiniConversationPopupData data)
    {
        directionContainerView.PlayTutorialCutin();
        // the popup takes it down again when it stands
        EventMask.Instance?.Show(MaskType.Scene);
        yield return Wait.Seconds(CutinTime);
        BaseController.Instance!.OnShowPopup("MiniConversationPopup", data, null);
    }

    /// <summary>The gauge fills over the three waves, whatever the player does.</summary>
    public void UpdateTeamBurstGaugeInTutorial(int value)
    {
        if (Quest.BattleStatus != QuestBattleStatus.InBattle) return;
        int[] caps = [tutorialTeamBurstGaugeMaxValue1, tutorialTeamBurstGaugeMaxValue2, tutorialTeamBurstGaugeMaxValue3];
        UpdateTeamBurstGauge(Math.Clamp(value, 0, caps.ElementAtOrDefault(Quest.CurrentWaveNum - 1)));
    }

    /// <summary>The guide's finger alone, for a player whom the battle waits for.</summary>
    public void PointToCards(bool isPointing)
    {
        // a full gauge glows by itself, and is what the boss of the third battle waits for
        isPointing = isPointing && BurstButton.Get<Button>() is { Interactable: false };
        if (isPointing == cardsFinger.Node.Active) return;
        cardsFinger.Node.Active = isPointing;
        finger ??= new ObjectArrow(cardsFinger);
        if (!isPointing) finger.Hide();
        else finger.PointAt(FirstCard, null, cardsFinger.Sprite!, cardsFinger.Node.Area!.Size);
    }

    /// <summary>The lines go by the wave, not by a count of calls: a battle that is reloaded begins in the middle.</summary>
    void PlayStep(params (string Title, List<Node> Shown, bool IsWaiting)[] byWave)
    {
        var wave = Quest.CurrentWaveNum;
        if (wave < 1 || wave > byWave.Length) return;
        var (title, shown, isWaiting) = byWave[wave - 1];
        Tutorial?.IsShowTutorialPopup = true;
        questBattleTutorialStepCutinView.SetupText($"Step {wave}", title);
        var lines = tutorialMiniStoryMstModelList.Where(line => line.Group == firstGroup + wave - 1);
        Run(PlayTutorial(new MiniConversationPopupData(lines, shown, isWaiting)));
    }
}
