/*
 * Fills the birthday panel from one GachaBirthdayModel. InitializeView looks up the card and the
 * member, starts the two picture loads, writes the texts and sets the gauge from the counts of the
 * current level. The pictures come in through the callbacks SetCardImage and SetStandFlowerImage.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Gacha;
using Duzoru.Model.Card;
using Duzoru.Model.Gacha;
using Duzoru.Model.QiraMember;
using Engine;
using static Duzoru.View.Gacha.GachaWords;

namespace Duzoru.View.Gacha;

/// <summary>Whose birthday it is, the player's flower stand for her, and the card of its next level, or of its last.</summary>
public sealed class GachaBirthdayPartsView : Component
{
    /// <summary>A narrower bar would lose its round ends.</summary>
    const float MinGaugeBarX = 20;

    [Authored] Image memberCardImage = null!, standFlowerImage = null!;
    [Authored] Text memberNameText = null!, birthdayMonthText = null!, birthdayDayText = null!, levelText = null!, maxLevelText = null!;
    [Authored] Text memberCardText = null!;
    [Authored] Node gaugeRectTransform = null!, maxImage = null!;

    public void InitializeView(GachaBirthdayModel gachaBirthdayModel)
    {
        // Both lookups must succeed before anything is written: with an unknown card or member the
        // panel stays as it was and no load starts.
        if (CardMstModelRepository.Instance.GetByCardMstId(gachaBirthdayModel.NextObjectId) is not { } card
            || QiraMemberMstModelRepository.Instance.GetByQiraMemberId(gachaBirthdayModel.QiraMemberMstId) is not { } member) return;
        GachaPictures.Load(CardAssetLoader.Instance.LoadCardSSprite(card, SetCardImage));
        GachaPictures.Load(GachaBirthdayAssetLoader.Instance.LoadBirthdaySprite(gachaBirthdayModel, SetStandFlowerImage));
        memberNameText.Content = MemberName(gachaBirthdayModel.QiraMemberMstId);
        birthdayMonthText.Content = member.Birthday.Month.Grouped();
        birthdayDayText.Content = member.Birthday.Day.Grouped();
        levelText.Content = "Lv." + gachaBirthdayModel.Level.Grouped();
        maxLevelText.Content = "/" + gachaBirthdayModel.MaxLevel.Grouped();
        // Both numbers count from the start of the level: with MinCount 100, MaxCount 300 and
        // Count 150 the gauge gets 50 of 200.
        SetLevelGauge(gachaBirthdayModel.Count - gachaBirthdayModel.MinCount, gachaBirthdayModel.MaxCount - gachaBirthdayModel.MinCount);
        maxImage.Active = gachaBirthdayModel.IsMaxLevel();
        memberCardText.Content = maxImage.Active ? "受け取り済み" : "次のごほうび";
    }

    /// <summary>Once only: it shortens the bar from the width that it has.</summary>
    public void SetLevelGauge(int count, int maxCount)
    {
        // A level without a span leaves the bar alone, which keeps the division below from a
        // divisor of zero. A count of zero or less passes and empties the bar.
        if (count > 0 && maxCount < 1) return;
        var bar = gaugeRectTransform.Area!;
        // A bar 400 wide becomes 100 at 50 of 200; at 1 of 200 it would be 2 and is raised to 20.
        bar.Size = bar.Size with { X = count <= 0 ? 0 : MathF.Max(bar.Size.X * count / maxCount, MinGaugeBarX) };
    }

    public void SetCardImage(Sprite? sprite) => memberCardImage.Reveal(sprite);
    public void SetStandFlowerImage(Sprite? sprite) => standFlowerImage.Reveal(sprite);
}
