using System.Globalization;
using System.Text;

namespace LumoCommon.Util;

public static class StringUtil
{
    /// <summary>"AttackPlayer" becomes "attack_player": the relay names its events and paths so.</summary>
    public static string ToSnake(string str)
    {
        var snake = new StringBuilder(str.Length + 4);
        foreach (var character in str)
        {
            if (char.IsUpper(character) && snake.Length > 0) snake.Append('_');
            snake.Append(char.ToLowerInvariant(character));
        }
        return snake.ToString();
    }

    /// <summary>Keys and values in turn become "key=value&amp;", unescaped and with the last "&amp;" too: the relay expects it.</summary>
    public static string GetUrlParam(params object[] paramList)
    {
        var text = new StringBuilder();
        for (var i = 0; i < paramList.Length; i++)
            text.Append(Convert.ToString(paramList[i], CultureInfo.InvariantCulture)).Append(i % 2 == 0 ? '=' : '&');
        return text.ToString();
    }

    /// <summary>Cuts a text that is too long, so that it ends in "…" and has exactly that length.</summary>
    public static string GetEliminatedByLength(string str, int length) => str.Length <= length ? str : str[..(length - 1)] + "…";

    /// <summary>Takes out a bracketed part with its brackets; a text without one stays as it is.</summary>
    public static string GetRangeOut(string str, string rangeStartStr, string rangeEndStr)
    {
        var start = str.IndexOf(rangeStartStr, StringComparison.Ordinal);
        var end = start < 0 ? -1 : str.IndexOf(rangeEndStr, start, StringComparison.Ordinal);
        return end < 0 ? str : str[..start] + str[(end + rangeEndStr.Length)..];
    }
}
