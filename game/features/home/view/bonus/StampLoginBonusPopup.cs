/*
 * Adds a sheet of day stamps to a bonus popup. A subclass calls MakeStamps from Fill and then
 * fills the pictures with FillStamp; when the popup has come to rest, OnShown passes the animators
 * on and presses today's stamp. These steps share stampPartsList, which holds day n at index n -
 * 1, so the stamps must be made before they are filled or pressed.
 */
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.MyPage;
using Duzoru.Model.Common;
using Duzoru.Model.MyPage;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>A bonus with a sheet of days. Today's stamp comes down so hard that the whole popup shakes.</summary>
public abstract class StampLoginBonusPopup : BaseLoginBonusPopup
{
    [Authored] StampPartsView stampPartsPrefab = null!;
    [Authored] Node stampContent = null!;
    [Authored, Asks("trigger ShakeTrigger")] Animator popupAnimator = null!;

    readonly List<StampPartsView> stampPartsList = [];

    public override Animator[] StampAnimators => [.. stampPartsList.Select(static stamp => stamp.stampAnimators)];

    protected IReadOnlyList<StampPartsView> Stamps => stampPartsList;

    protected void MakeStamps(int count)
    {
        for (var day = 1; day <= count; day++)
        {
            var stamp = stampPartsPrefab.Node.Copy(stampContent).Get<StampPartsView>()!;
            stamp.Node.Name = $"Day{day}";
            stamp.SetNumber(day);
            // On day 3 this marks stamps 1 and 2; 3 waits for PressToday, and later ones stay
            // untouched.
            if (day < DayCount) stamp.stampAnimators.SetTrigger(AlreadyTrigger);
            stampPartsList.Add(stamp);
        }
    }

    /// <summary>
    /// A DayCount of 0 or past the sheet finds no stamp and does nothing.
    /// </summary>
    protected void PressToday() => Stamps.ElementAtOrDefault(DayCount - 1)?.stampAnimators.SetTrigger(NowTrigger);

    protected void ShakeWithStamps() =>
        BaseController.Tell<ILoginBonusEventHandler>(home => home.OnChangeAnimation(popupAnimator, StampAnimators));

    protected override void OnShown()
    {
        ShakeWithStamps();
        PressToday();
    }

    /// <summary>Pictures the first slot, above so many lines.</summary>
    protected void FillStamp(StampPartsView stamp, LoginBonusRewardMstModel day, int lines)
    {
        var reward = day.Slot(0);
        if (IsItemOrCard(reward) || reward.IsCrystal || reward.Type == ObjectType.Money)
            FillStamp(stamp, reward, Line(0), Line(1), Line(2));

        // Slots from lines upward give null, which leaves the stamp's text alone: 2 lines fill
        // from slots 0 and 1.
        string? Line(int n) => n < lines ? StampRewardText(day, TodayRewardType(day, n), n) : null;
    }

    protected void FillStamp(StampPartsView stamp, Reward reward, string? first, string? second, string? third)
    {
        // A card's lines are set together with its picture, when LoadPicture calls back; other
        // rewards get their lines at once and the picture later.
        if (reward.IsCard) Run(reward.LoadPicture(card => stamp.SetupHolder(first, second, third, new MixImageHolder(card), isCard: true)));
        else stamp.Setup(first, second, third, show => Run(LoadLarge(reward, show)), isCard: false);
    }
}
