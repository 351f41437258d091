/*
 * Puts a title on the general popup. Show accepts GvgBattleEventGraduateInitData and ignores other
 * data without opening; the description travels in the record's base, InitData, which the base
 * popup receives with the same object.
 */
using Duzoru.View.Common.Popup;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Tells that a favourite is leaving the group.</summary>
public sealed class GvgBattleEventGraduatePopup : GeneralPopupView
{
    public sealed record GvgBattleEventGraduateInitData(string title, string description) : InitData(description, null, null);

    [Authored] Text titleText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not GvgBattleEventGraduateInitData notice) return;
        Initialize(notice);
        base.Show(container, data, action);
    }

    public void Initialize(GvgBattleEventGraduateInitData data) => titleText.Content = data.title;
}
