using System.Text.RegularExpressions;
using Duzoru.Config.Common;
using Duzoru.Controller.Common;
using HarkinGameLib.KeywordFilter;
using Zephan.GameLib;

namespace Duzoru.View.Common;

/// <summary>Holds what a player has typed for others against the keyword filter. The server judges it again.</summary>
public static partial class TypedText
{
    public const string Unfit = CommonMessageConfig.NgWordIncluded;

    /// <summary>Answers exactly once, in a later frame. A filter that can't judge lets nothing pass.</summary>
    public static void Judge(string text, Action<bool> isFit) =>
        KeywordFilter.Filter(Disguise().Replace(text, ""), result => isFit(result is Result.OK or Result.GRAY));

    /// <summary>The same, and tells the player when it doesn't pass.</summary>
    public static void Check(string text, Action accepted, Action? refused = null) => Judge(text, isFit =>
    {
        if (isFit) accepted();
        else
        {
            BaseController.Instance?.OnShowOkPopup(Unfit, null, null);
            refused?.Invoke();
        }
    });

    /// <summary>What a word could be spread out with.</summary>
    [GeneratedRegex(CommonMessageConfig.TagAndSpace)]
    private static partial Regex Disguise();
}
