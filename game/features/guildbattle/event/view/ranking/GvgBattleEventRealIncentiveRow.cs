using Duzoru.AssetBundle.QiraMember;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.Util;
using Duzoru.View.Common;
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

/// <summary>One of the first three.</summary>
public sealed class GvgBattleEventRealIncentiveItemParts : GvgBattleEventRealIncentiveRow
{
    public enum Rank { First = 1, Second = 2, Third = 3 }

    [Authored] Image topRankTrophyImage = null!;
    [Authored] Sprite[] trophySprites = [];

    public void SetTopRankTrophyType(int rank) =>
        topRankTrophyImage.Sprite = trophySprites.ElementAtOrDefault(rank - (int)Rank.First) ?? topRankTrophyImage.Sprite;

    public void SetMemberImage(MixImageHolder holder) => qiraMemberImage.Show(holder);
    public void SetTopRankMemberNameImage(Sprite? memberSprite) => memberNameImage.Fit(memberSprite);
    public void SetTopRankStatusWinPoiontValueText(int winPointValue) => statusWinPoiontValueText.Content = winPointValue.Grouped();
    public void SetTopRankStatusYalePointValueText(string yalePointValue) => statusYalePointValueText.Content = yalePointValue;

    public override void Show(GvgBattleEventRealRewardMemberDataRecord member)
    {
        var (pictures, id) = (QiraMemberAssetLoader.Instance, member.qiraMemberMstId);
        pictures.LoadQiraMemberLSprite(id, SetMemberImage);
        Run(pictures.LoadQiraMemberNameSprite(id, SetTopRankMemberNameImage));
        SetTopRankTrophyType(member.ranking);
        SetTopRankStatusWinPoiontValueText(member.winPoint);
        SetTopRankStatusYalePointValueText(member.point.Grouped());
        SetTop3Guild(member.guildRankDataList);
    }
}

public sealed class GvgBattleEventRealIncentiveItemUnderParts : GvgBattleEventRealIncentiveRow
{
    [Authored] Text underRankValueText = null!;

    public void SetUnderRankValueText(int underRankValue) => underRankValueText.Content = $"{underRankValue}";
    public void SetMemberImage(Sprite? memberSprite) => qiraMemberImage.Fit(memberSprite);
    public void SetUnderRankMemberNameImage(Sprite? memberSprite) => memberNameImage.Fit(memberSprite);
    public void SetUnderRankStatusWinPoiontValueText(int winPointValue) => statusWinPoiontValueText.Content = winPointValue.Grouped();
    public void SetUnderRankStatusYalePointValueText(string yalePointValue) => statusYalePointValueText.Content = yalePointValue;

    public override void Show(GvgBattleEventRealRewardMemberDataRecord member)
    {
        var (pictures, id) = (QiraMemberAssetLoader.Instance, member.qiraMemberMstId);
        Run(pictures.LoadQiraMemberSSprite(id, SetMemberImage));
        Run(pictures.LoadQiraMemberNameSprite(id, SetUnderRankMemberNameImage));
        SetUnderRankValueText(member.ranking);
        SetUnderRankStatusWinPoiontValueText(member.winPoint);
        SetUnderRankStatusYalePointValueText(member.point.Grouped());
        SetTop3Guild(member.guildRankDataList);
    }
}

/// <summary>On a row of a list: switches off what is costly to draw while the row is scrolled out of a band.</summary>
public sealed class VerticalScrollControl : Component
{
    [Authored] Node obj = null!;
    [Authored] int topLimitLine;
    [Authored] int bottomLimitLine;

    protected override void OnFrame()
    {
        var (y, half) = (Node.Parent!.Area!.AnchoredPosition.Y + Node.Area!.AnchoredPosition.Y, Node.Area.Size.Y / 2);
        obj.Active = y + half >= bottomLimitLine && y - half <= topLimitLine;
    }
}
