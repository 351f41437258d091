/*
 * Fills a sheet that is as long as its list of days. Fill makes the stamps, presses today's at
 * once, writes the header and then pictures the gifts. Because the press is already done there,
 * OnShown is overridden to shake without pressing again.
 */
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.MyPage;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>A newcomer's first week. Every day has crystals and a gift: the sheet counts the first and pictures the second.</summary>
public sealed class BeginnerLoginBonusPopup : StampLoginBonusPopup
{
    const int GiftSlot = 1;

    [Authored] Text todayReward1NumValueText = null!;
    [Authored] Image lastRewardImage = null!;
    [Authored] ParticleSystem effKirakira = null!;
    [Authored] Sprite loginbonusCostumeIcon004Sprite = null!;

    public void SetStampPartsSprites()
    {
        // Pairs by position and not by DayCount, so Days has to come in day order for a gift to
        // land on its own stamp.
        foreach (var (stamp, day) in Stamps.Zip(Days))
        {
            var (gift, line) = (day.Slot(GiftSlot), $"{day.Num1}");
            if (gift.Card is { } card) LoadStampPartsCardSprite(card, stamp, day);
            else if (gift.Type == ObjectType.Costume)
                stamp.Setup(line, null, null, show => show(loginbonusCostumeIcon004Sprite), isCard: false);
            else if (gift.IsItem || gift.IsCrystal || gift.Type == ObjectType.Money) FillStamp(stamp, gift, line, null, null);
        }
    }

    /// <summary>
    /// Rebuilds the gift as a Card reward from the card's id, while the line still tells slot 0's
    /// count.
    /// </summary>
    public void LoadStampPartsCardSprite(CardMstModel card, StampPartsView stamp, LoginBonusRewardMstModel day) =>
        FillStamp(stamp, new Reward(ObjectType.Card, card.CardMstId), $"{day.Num1}", null, null);

    public void StopEffect() => effKirakira.Node.Active = false;

    protected override void Fill()
    {
        MakeStamps(Days.Count);
        PressToday();
        todayReward1NumValueText.Content = Today == null ? "" : $"×{Today.Num1}";
        if (Today is { } today)
        {
            GetText(0)?.Content = TodayRewardText(today, TodayRewardType(today, GiftSlot), GiftSlot) ?? "";
            // LoadLarge has no picture for a costume, so the popup brings its own.
            if (today.ObjectType2 == (int)ObjectType.Costume) SetItemIcon(loginbonusCostumeIcon004Sprite);
            else ShowLarge(today.Slot(GiftSlot));
        }
        // Only a pickup card on the highest day is shown here; another gift leaves lastRewardImage
        // as it is.
        if (LastDay?.Slot(GiftSlot) is { Type: ObjectType.Pickup, Card: { } promised }) ShowCard(promised, lastRewardImage);
        SetStampPartsSprites();
    }

    protected override void OnShown() => ShakeWithStamps();
}
