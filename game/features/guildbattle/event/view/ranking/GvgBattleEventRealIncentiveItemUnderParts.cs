/*
 * Shows a ranked member as a row with a small picture and the rank written as a number instead of
 * a trophy. Show starts both picture loads and sets the texts at once, so the row can be read
 * before its pictures are there.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

public sealed class GvgBattleEventRealIncentiveItemUnderParts : GvgBattleEventRealIncentiveRow
{
    [Authored] Text underRankValueText = null!;

    public void SetUnderRankValueText(int underRankValue) => underRankValueText.Content = $"{underRankValue}";
    public void SetMemberImage(Sprite? memberSprite) => qiraMemberImage.Fit(memberSprite);
    public void SetUnderRankMemberNameImage(Sprite? memberSprite) => memberNameImage.Fit(memberSprite);
    public void SetUnderRankStatusWinPoiontValueText(int winPointValue) => statusWinPoiontValueText.Content = winPointValue.Grouped();
    /// <summary>
    /// Takes finished text, which Show groups beforehand, whereas the setter for win points takes
    /// the number and groups it itself.
    /// </summary>
    public void SetUnderRankStatusYalePointValueText(string yalePointValue) => statusYalePointValueText.Content = yalePointValue;

    public override void Show(GvgBattleEventRealRewardMemberDataRecord member)
    {
        var (pictures, id) = (QiraMemberAssetLoader.Instance, member.qiraMemberMstId);
        // Both loads are routines handed to Run, and each passes its picture to the setter named
        // as its callback.
        Run(pictures.LoadQiraMemberSSprite(id, SetMemberImage));
        Run(pictures.LoadQiraMemberNameSprite(id, SetUnderRankMemberNameImage));
        SetUnderRankValueText(member.ranking);
        SetUnderRankStatusWinPoiontValueText(member.winPoint);
        SetUnderRankStatusYalePointValueText(member.point.Grouped());
        SetTop3Guild(member.guildRankDataList);
    }
}
