/*
 * Shows a member of the top ranks with a large picture, a trophy, points and best guilds. Show
 * starts the two picture loads and fills the rest without waiting for them; the loader hands each
 * picture to the setter it was given as callback.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>One of the first three.</summary>
public sealed class GvgBattleEventRealIncentiveItemParts : GvgBattleEventRealIncentiveRow
{
    public enum Rank { First = 1, Second = 2, Third = 3 }

    [Authored] Image topRankTrophyImage = null!;
    [Authored] Sprite[] trophySprites = [];

    /// <summary>
    /// The sprites must be authored in rank order: rank 1 takes index 0 and rank 3 index 2. For a
    /// rank that has no sprite the image keeps its present one.
    /// </summary>
    public void SetTopRankTrophyType(int rank) =>
        topRankTrophyImage.Sprite = trophySprites.ElementAtOrDefault(rank - (int)Rank.First) ?? topRankTrophyImage.Sprite;

    public void SetMemberImage(MixImageHolder holder) => qiraMemberImage.Show(holder);
    public void SetTopRankMemberNameImage(Sprite? memberSprite) => memberNameImage.Fit(memberSprite);
    public void SetTopRankStatusWinPoiontValueText(int winPointValue) => statusWinPoiontValueText.Content = winPointValue.Grouped();
    public void SetTopRankStatusYalePointValueText(string yalePointValue) => statusYalePointValueText.Content = yalePointValue;

    public override void Show(GvgBattleEventRealRewardMemberDataRecord member)
    {
        var (pictures, id) = (QiraMemberAssetLoader.Instance, member.qiraMemberMstId);
        // This load is a plain call, while the next one returns a routine that has to be given to
        // Run.
        pictures.LoadQiraMemberLSprite(id, SetMemberImage);
        Run(pictures.LoadQiraMemberNameSprite(id, SetTopRankMemberNameImage));
        SetTopRankTrophyType(member.ranking);
        SetTopRankStatusWinPoiontValueText(member.winPoint);
        SetTopRankStatusYalePointValueText(member.point.Grouped());
        SetTop3Guild(member.guildRankDataList);
    }
}
