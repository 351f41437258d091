using Duzoru.Model.Common;
using Engine;
using Zephan.Http;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Common;

/// <summary>A coach in a list. A feature copies the template "CoachRow" and puts its buttons into "Buttons".</summary>
public sealed class CoachRowView : Component
{
    public const string LevelFormat = "Lv.{0}";

    [Authored] CoachPortrait portrait = null!;
    [Authored] Text nameText = null!;
    [Authored] Text levelText = null!;
    [Authored] Image roleImage = null!;
    [Authored] Text figureName = null!;
    [Authored] Text figureText = null!;
    [Authored] Text noteText = null!;
    [Authored] Text lastAccessText = null!;

    /// <summary>Lit in the player's own row.</summary>
    [Authored] Node ownMark = null!;

    [Authored(Optional = true)] RankMark? rankMark;

    public Coach? Coach { get; private set; }

    /// <summary>A tap on the row beside its buttons.</summary>
    public Action<Coach>? Tapped { get; set; }

    /// <param name="words">How the last access is told, where a list has its own way.</param>
    public void Show(Coach coach, SpanWords? words = null)
    {
        Coach = coach;
        portrait.Show(coach.CardMstId, coach.MemberId);
        nameText.SetLine(coach.Name);
        noteText.SetLine(coach.Note);
        levelText.Content = LevelFormat.Filled(coach.Level.Grouped());
        figureName.Content = coach.Figure == null ? "" : coach.FigureName;
        figureText.Content = coach.Figure?.Grouped() ?? "";
        lastAccessText.Content = coach.LastAccess == default ? "" : (words ?? SpanWords.LastAccess).Since(coach.LastAccess);
        roleImage.Node.Active = coach.Role != JobRoleType.None && Enum.IsDefined(coach.Role);
        if (roleImage.Node.Active) roleImage.Sprite = LocalImageAssetProvider.Provided?.GetRoleTypeImage(coach.Role);
        ownMark.Active = coach.UserId == NubboUserInfo.UserId;
    }

    public void Show(Coach coach, int rank)
    {
        Show(coach);
        rankMark?.Show(rank);
    }

    public void OnTap()
    {
        if (Coach != null) Tapped?.Invoke(Coach);
    }
}
