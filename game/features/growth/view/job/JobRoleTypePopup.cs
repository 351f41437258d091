using Duzoru.Data.Job;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Job;

/// <summary>What each role is better and worse at.</summary>
public sealed class JobRoleTypePopup : PopupView
{
    public sealed record InitData(JobRoleConfigValue jobRoleConfig);

    [Authored] JobRoleTypeParts[] jobRoleTypeParts = [];

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        SetView(given.jobRoleConfig);
        base.Show(container, data, action);
    }

    public void SetView(JobRoleConfigValue config)
    {
        foreach (var (parts, gvg, quest) in jobRoleTypeParts.Zip(config.gvgParameter ?? [], config.questParameter ?? []))
            parts.SetView(gvg, quest);
    }
}

public sealed class JobRoleTypeParts : Component
{
    [Authored] Text attackRoleGvg = null!, recoveryRoleGvg = null!, supportRoleGvg = null!;
    [Authored] Text attackRoleQuest = null!, recoveryRoleQuest = null!, supportRoleQuest = null!;

    public void SetView(JobRoleParameterRecord gvg, JobRoleParameterRecord quest)
    {
        SetGvgAttackValue(gvg.attack);
        SetGvgRecoveryValue(gvg.recovery);
        SetGvgBuffValue(gvg.buff);
        SetQuestAttackValue(quest.attack);
        SetQuestRecoveryValue(quest.recovery);
        SetQuestBuffValue(quest.buff);
    }

    public void SetGvgAttackValue(int percent) => Write(attackRoleGvg, percent);
    public void SetGvgRecoveryValue(int percent) => Write(recoveryRoleGvg, percent);
    public void SetGvgBuffValue(int percent) => Write(supportRoleGvg, percent);
    public void SetQuestAttackValue(int percent) => Write(attackRoleQuest, percent);
    public void SetQuestRecoveryValue(int percent) => Write(recoveryRoleQuest, percent);
    public void SetQuestBuffValue(int percent) => Write(supportRoleQuest, percent);

    static void Write(Text label, int percent) => (label.Content, label.Color) = percent switch
    {
        < 0 => ($"{percent.Grouped()}％", GetRgbColor(TextColor.LightBlue)),
        0 => ("-", GetRgbColor(TextColor.White)),
        _ => ($"+{percent}％", GetRgbColor(TextColor.Yellow)),
    };
}
