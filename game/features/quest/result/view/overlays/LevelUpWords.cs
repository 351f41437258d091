using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>The two inks in which a new level is told.</summary>
static class LevelUpWords
{
    public static string Plain(string words) => $"<color=#1946a1>{words}</color>";
    public static string Strong(string? words) => $"<color={GetHtmlColor(TextColor.Orange)}>{words}</color>";
    public static string Reached(string title, int level) => Strong($"{title}{level}") + Plain("になりました");
}
