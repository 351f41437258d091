/*
 * Writes four HP figures into the popup just before it opens. Show takes them from the untyped
 * popup data and leaves the opening to the base class.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>What the coach's HP are made of, with this member for a favourite.</summary>
public sealed class MemberHpStatusPopupView : PopupView
{
    /// <summary>
    /// The total is given by the caller and not added up here, so it must already agree with the
    /// other three.
    /// </summary>
    public sealed record InitData(int totalMaxHp, int coachLevelMaxHp, int jobRingMaxHp, int lovePointMaxHp);

    [Authored] Text totalMaxHpText = null!, coachLevelMaxHpText = null!, jobRingMaxHpText = null!, lovePointMaxHpText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type becomes null here. The popup then still opens, with its texts
        // untouched.
        SetHpDetailStatus(data as InitData);
        base.Show(container, data, action);
    }

    public void SetHpDetailStatus(InitData? initData)
    {
        if (initData == null) return;
        Write(totalMaxHpText, initData.totalMaxHp);
        Write(coachLevelMaxHpText, initData.coachLevelMaxHp);
        Write(jobRingMaxHpText, initData.jobRingMaxHp);
        Write(lovePointMaxHpText, initData.lovePointMaxHp);
    }

    static void Write(Text text, int hp) => text.Content = hp.Grouped();
}
