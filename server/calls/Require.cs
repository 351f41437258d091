using System.Diagnostics.CodeAnalysis;
using Duzoru.Net.Common;

namespace Server;

/// The short way to distrust a request. Each of these refuses the whole call, which then leaves no trace.
public static class Require
{
    /// What the player reads about a request that no screen of the game sends.
    public const string Unreadable = "正しくないリクエストです";

    public const int Wrong = NetErrorCode.WRONG_PARAMETER_FORMAT;

    public static void That([DoesNotReturnIf(false)] bool holds, string reason = Unreadable, int code = Wrong)
    {
        if (!holds) throw new Refusal(code, reason);
    }

    /// For what a request names by its id: `cards.Find(id).OrRefuse("そのカードは もっていません")`.
    public static T OrRefuse<T>([NotNull] this T? found, string reason = Unreadable, int code = Wrong) where T : class =>
        found ?? throw new Refusal(code, reason);

    /// A count, page or place, from `least` up to and with `most`.
    public static int Within(int number, int least, int most, string reason = Unreadable, int code = Wrong) =>
        number >= least && number <= most ? number : throw new Refusal(code, reason);

    /// A list of ids that is there, has a fitting length and names nothing twice.
    public static int[] Different(IEnumerable<int>? ids, int least, int most, string reason = Unreadable, int code = Wrong)
    {
        int[] all = [.. ids ?? []];
        Within(all.Length, least, most, reason, code);
        That(all.Distinct().Count() == all.Length, reason, code);
        return all;
    }

    public static T Known<T>(T value) where T : struct, Enum => Enum.IsDefined(value) ? value : throw new Refusal(Wrong, Unreadable);
}
