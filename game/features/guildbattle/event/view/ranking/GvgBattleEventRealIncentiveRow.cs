using Duzoru.Data.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A member of the concert, with her points and her best guilds.</summary>
public abstract class GvgBattleEventRealIncentiveRow : Component
{
    [Authored] protected Image qiraMemberImage = null!;
    [Authored] protected Image memberNameImage = null!;
    [Authored] protected Text statusWinPoiontValueText = null!;
    [Authored] protected Text statusYalePointValueText = null!;
    [Authored] GvgBattleEventTopGuilds top3Guilds = null!;

    public abstract void Show(GvgBattleEventRealRewardMemberDataRecord member);

    public void SetTop3Guild(GuildRankData[]? guildRankDataList) => top3Guilds.Show(guildRankDataList);
}

/// <summary>On a row of a list: switches off what is costly to draw while the row is scrolled out of a band.</summary>
public sealed class VerticalScrollControl : Component
{
    [Authored] Node obj = null!;
    [Authored] int topLimitLine;
    [Authored] int bottomLimitLine;

    protected override void OnFrame()
    {
        var y = Node.Parent!.Area!.AnchoredPosition.Y + Node.Area!.AnchoredPosition.Y;
        var half = Node.Area.Size.Y / 2;
        obj.Active = y + half >= bottomLimitLine && y - half <= topLimitLine;
    }
}
