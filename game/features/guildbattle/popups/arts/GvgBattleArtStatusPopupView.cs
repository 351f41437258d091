/*
 * Draws the art of the guild that CurrentArmyId names. Show looks up both guilds' models first,
 * because each later switch of tabs draws from them without a new lookup. SwitchArmyWindow flips
 * the id and redraws; both ways end in ShowArtOf, which fills in either the details or the notice
 * that no art is there.
 */
using Duzoru.Model.GvgBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.GvgBattle;

/// <param name="ArmyId">0 for the player's guild, 1 for the enemy.</param>
public sealed record GvgBattleArtStatusPopupParam(int ArmyId, int OwnGuildId, int EnemyGuildId);

/// <summary>"ArtStatusPopup": the art that one guild or the other prepares or runs.</summary>
public sealed class GvgBattleArtStatusPopupView : PopupView, IReads<GvgBattleArtStatusPopupParam>
{
    const string NotTriggeredString = "奥義は発動していません", NotFoundUserString = "";
    const string SubTitleNotTriggeredString = "準備中の奥義", SubTitleTriggeredString = "発動中の奥義";

    [Authored] GvgBattleArtStatusButton[] ArmySelectButtons = [];
    [Authored] Node artDetailWindow = null!, artNotTriggeredParts = null!;
    [Authored] Text subTitleText = null!, artInitiatorNameText = null!, artNotTriggeredText = null!;
    [Authored] ArtDetails details = null!;

    GvgBattleGuildModel ownGuildModel = null!, enemyGuildModel = null!;

    public int CurrentArmyId { get; private set; }

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not GvgBattleArtStatusPopupParam wish) return;
        var guilds = GvgBattleGuildModelRepository.Instance;
        // Both guilds must be found, even though one is drawn first. Otherwise the method returns
        // before base.Show, and the fields keep their earlier values.
        if (guilds.FindByGuildDataId(wish.OwnGuildId) is not { } own || guilds.FindByGuildDataId(wish.EnemyGuildId) is not { } enemy)
        {
            Log.Error($"error : Guid Model Not found  ownId:{wish.OwnGuildId} enemyId:{wish.EnemyGuildId}");
            return;
        }
        CurrentArmyId = wish.ArmyId;
        ownGuildModel = own;
        enemyGuildModel = enemy;
        UpdateArmyWindow();
        base.Show(container, data, action);
    }

    public int SwitchArmyWindow()
    {
        // Turns 1 into 0 and any other id into 1, so repeated calls alternate between the guilds.
        CurrentArmyId = CurrentArmyId == 1 ? 0 : 1;
        UpdateArmyWindow();
        return CurrentArmyId;
    }

    void UpdateArmyWindow()
    {
        UpdateArmySelectionButtons();
        // Any id but 0 shows the enemy.
        if (CurrentArmyId == 0) SetActiveOwnArmyWindow();
        else SetActiveEnemyArmyWindow();
    }

    void UpdateArmySelectionButtons() => Array.ForEach(ArmySelectButtons, tab => tab.UpdateButtonStatus(CurrentArmyId));
    void SetActiveOwnArmyWindow() => ShowArtOf(ownGuildModel, SetOwnCategoryBadge);
    void SetActiveEnemyArmyWindow() => ShowArtOf(enemyGuildModel, SetEnemyCategoryBadge);

    // one window serves both tabs
    void SetOwnCategoryBadge(JobCategory category) => details.ShowBadge(category);
    void SetEnemyCategoryBadge(JobCategory category) => details.ShowBadge(category);

    void ShowArtOf(GvgBattleGuildModel guild, Action<JobCategory> setBadge)
    {
        var art = GvgBattleUserArtModelRepository.Instance.FindByArtMstId(guild.ArtMstId);
        // An ArtMstId of 0 or less means that the guild has no art, which is normal. Only an id
        // above 0 without a model is logged, and in both cases the notice takes the place of the
        // details.
        if (art == null && guild.ArtMstId > 0) Log.Error($"error : not found ArtMst - Id:{guild.ArtMstId}");
        artDetailWindow.Active = art != null;
        artNotTriggeredParts.Active = art == null;
        artNotTriggeredText.Content = NotTriggeredString;
        if (art == null) return;
        subTitleText.Content = guild.IsPlayArt() ? SubTitleTriggeredString : SubTitleNotTriggeredString;
        // An initiator who isn't among the members gives NotFoundUserString, so the rest of the
        // art is still shown.
        artInitiatorNameText.Content = GvgBattleNow.Members.FindByUserId(guild.ArtInitiatorId)?.Name.Literal() ?? NotFoundUserString;
        details.Show(art);
        setBadge(ArtDetails.CategoryOf(art));
    }
}
