/*
 * Shows one JobRoleTypeParts for each role, filled from the config handed over in InitData before
 * the popup opens.
 */
using Duzoru.Config.Job;
using Duzoru.Data.Job;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Job;

/// <summary>What each role is better and worse at.</summary>
public sealed class JobRoleTypePopup : PopupView
{
    public sealed record InitData(JobRoleConfigValue jobRoleConfig);

    [Authored, ForEach(typeof(JobConfig.JobRoleType))] JobRoleTypeParts[] jobRoleTypeParts = [];

    public override void Show<T>(Node container, T data, Action? action)
    {
        // With data of another type the popup stays shut and the action is not passed on.
        if (data is not InitData given) return;
        SetView(given.jobRoleConfig);
        base.Show(container, data, action);
    }

    public void SetView(JobRoleConfigValue config)
    {
        // Parts and records are matched by position, and Zip ends with the shortest list, so a
        // null list fills nothing.
        foreach (var (parts, gvg, quest) in jobRoleTypeParts.Zip(config.gvgParameter ?? [], config.questParameter ?? []))
            parts.SetView(gvg, quest);
    }
}
