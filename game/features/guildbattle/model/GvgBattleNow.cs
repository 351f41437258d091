namespace Duzoru.Model.GvgBattle;

/// <summary>The running battle's models in a word each, for <c>using static</c> in what lives only while there is a battle.</summary>
public static class GvgBattleNow
{
    public static GvgBattleModel CurrentBattle =>
        GvgBattleModelRepository.Instance.FindCurrent() ?? throw new InvalidOperationException("There is no guild battle");

    public static GvgBattleGuildMemberModel OwnMember =>
        Members.FindOwn() ?? throw new InvalidOperationException("The player is in no guild battle");

    public static GvgBattleGuildModel OwnGuild => GvgBattleGuildModelRepository.Instance.FindOwn();
    public static GvgBattleGuildModel EnemyGuild => GvgBattleGuildModelRepository.Instance.FindEnemy();
    public static GvgBattleGuildMemberModelRepository Members => GvgBattleGuildMemberModelRepository.Instance;
    public static GvgBattleCardModelRepository BattleCards => GvgBattleCardModelRepository.Instance;
    public static List<GvgBattleCardModel> Hand => BattleCards.FindByStatus(StatusType.Active);

    /// <summary>What the player's guild prepares or runs.</summary>
    public static GvgBattleUserArtModel? OwnArt =>
        GvgBattleUserArtModelRepository.Instance.FindCurrentUsingByGuildDataId(CurrentBattle.OwnGuildDataId);
}
