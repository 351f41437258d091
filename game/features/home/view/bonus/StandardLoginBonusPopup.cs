/*
 * Shows a sheet of fixed length, with the favourite member's picture and today's message. Fill
 * makes the stamps before it starts SetSprites, which needs them; pressing and shaking are left to
 * the base's OnShown.
 */
using System.Collections;
using Duzoru.Config;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>Ten days that begin again and again, handed over by the favourite.</summary>
public sealed class StandardLoginBonusPopup : StampLoginBonusPopup
{
    public const int LoginBonusMaxSize = 10;

    [Authored] Text standardPopupFooterTitleDayText = null!, standardPopupFooterTitleSpeechText = null!;
    [Authored] Image standardPopupHeaderMember = null!, goldIcon = null!;

    public void InitializeObject() => MakeStamps(LoginBonusMaxSize);

    /// <summary>A day in each frame.</summary>
    public IEnumerator SetSprites()
    {
        foreach (var day in Days)
        {
            // A day past the tenth is skipped, and the rest are still filled.
            if (Stamps.ElementAtOrDefault(day.DayCount - 1) is not { } stamp) continue;
            FillStamp(stamp, day, StandardRewardNum);
            // Gold in the second slot gets an icon of its own, as it does in the header.
            stamp.SetIconGold(day.ObjectType2 == (int)ObjectType.Money);
            yield return null;
        }
    }

    protected override void Fill()
    {
        InitializeObject();
        FillHeader();
        goldIcon.Node.Active = Today?.ObjectType2 == (int)ObjectType.Money;
        ShowMember(Bonus.qiraMemberdMstList, Bonus.userModel.FavoriteQiraMember1, standardPopupHeaderMember);
        standardPopupFooterTitleDayText.Content = $"{DayCount}日目";
        standardPopupFooterTitleSpeechText.Content = Today?.Message ?? "";
        Run(SetSprites());
    }
}
