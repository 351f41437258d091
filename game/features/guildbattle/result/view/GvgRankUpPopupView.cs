/*
 * Shows the emblem of the rank a guild has reached.
 */
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>"GvgRankUpPopup": the guild has reached a higher rank.</summary>
public sealed class GvgRankUpPopupView : PopupView
{
    public sealed record InitialData(int rank);

    [Authored] GuildRankImage emblem = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data opens nothing. The emblem is set before base.Show, so the popup appears with
        // the right rank.
        if (data is not InitialData(var rank)) return;
        emblem.SetImage(rank);
        base.Show(container, data, action);
    }
}
