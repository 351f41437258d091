using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.View.QuestBattle;
using Engine;
using AttributeType = Duzoru.Config.Battle.BattleConfig.AttributeType;

namespace Duzoru.Manager.QuestBattle;

// The player's side of a team burst: its gauge, and the panel in which she chooses her symbol.
public sealed partial class QuestBattleUiManager
{
    const string ContainerPath = "Template/Duzoru/QuestBattle/QuestTeamBurstUiContainer";
    const float CoverFadeTime = 1;

    [Authored] QuestBattleTeamBurstButtonView questBattleTeamBurstButtonView = null!;
    [Authored] Node questTeamBurstUiContainerRoot = null!, questStartTeamBurstCoverImage = null!, mainView = null!;

    QuestBattleTeamBurstUiContainerView? questBattleTeamBurstUiContainerView;
    Node? questStartTeamBurstCoverImageInstance;
    Routine? pendingHide;

    public bool IsOpenTeamBurstUi { get; private set; }

    public IEnumerator LoadResourceAsync()
    {
        yield return null;
        GetTeamBurstUiContainerView();
    }

    /// <summary>Made now, if a burst has come before the loading was through.</summary>
    public QuestBattleTeamBurstUiContainerView GetTeamBurstUiContainerView()
    {
        if (questBattleTeamBurstUiContainerView is { } made) return made;
        var container = QuestBattleResourceManager.BuiltIn(ContainerPath).Copy(questTeamBurstUiContainerRoot);
        (container.Name, container.Active) = ("Choice", false);
        questBattleTeamBurstUiContainerView = container.Get<QuestBattleTeamBurstUiContainerView>()!;
        questBattleTeamBurstUiContainerView.Init();
        return questBattleTeamBurstUiContainerView;
    }

    public void UpdateTeamBurstGauge(int value) => questBattleTeamBurstButtonView.UpdateTeamBurstGauge(value);

    /// <summary>Opens the panel in the place of the cards, or closes it if it is open.</summary>
    public void InitTeamBurstUi()
    {
        if (IsOpenTeamBurstUi)
        {
            HideTeamBurstUi(0);
            return;
        }
        GetTeamBurstUiContainerView().AttributeButtonInit();
        HideCardButton();
        ShowTeamBurstUi();
    }

    [Spare] public void SetTeamBurstUiActivate() => InitTeamBurstUi();

    public void ShowTeamBurstUi()
    {
        var panel = GetTeamBurstUiContainerView();
        if (panel.ChackPlayingStartAnimation()) return;
        pendingHide?.Stop();
        panel.Show();
        IsOpenTeamBurstUi = true;
    }

    /// <summary>It counts as closed at once. The cards come back when it has gone.</summary>
    public void HideTeamBurstUi(float delay)
    {
        if (questBattleTeamBurstUiContainerView is not { } panel || panel.ChackPlayingStartAnimation()) return;
        pendingHide?.Stop();
        pendingHide = After(delay, panel.Hide);
        IsOpenTeamBurstUi = false;
    }

    public void PlayTeamBurstUiTeamButtonList(AttributeType attributeType) =>
        GetTeamBurstUiContainerView().PlayTeamButtonList(attributeType);

    /// <summary>For a player who comes in while the others' burst plays.</summary>
    public void ShowTeamBurstSequencePlaying()
    {
        ShowSystemMessageNoHide(QuestBattleDefaultConfig.TeamBurstExecutingMessage);
        questStartTeamBurstCoverImageInstance ??= questStartTeamBurstCoverImage.Copy(mainView);
        AllActionButtonActivate(false);
        AllActionButtonSetMask(true);
    }

    public void HideTeamBurstSequencePlaying()
    {
        systemMessages.HideOldMessages();
        if (questStartTeamBurstCoverImageInstance is { } cover) cover.Get<Image>()!.FadeTo(0, CoverFadeTime).OnComplete(cover.Destroy);
        questStartTeamBurstCoverImageInstance = null;
        AllActionButtonActivate(true);
    }
}
