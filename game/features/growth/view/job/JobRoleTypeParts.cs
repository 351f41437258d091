/*
 * Writes the six percentages of one role, three from the guild battle record and three from the
 * quest record. Each setter picks its label and leaves sign and colour to Write, so both halves
 * follow the same rule. The buff values go to the labels named support.
 */
using Duzoru.Data.Job;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Job;

/// <summary>By how many percent one role changes songs, in quests and in guild battles.</summary>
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

    /// <summary>
    /// Text and colour are set as a pair, so a label that is used again keeps nothing of its last
    /// value. For example, 15 gives +15％ in yellow and 0 gives a white dash, while a number below
    /// zero brings its own minus sign and turns light blue.
    /// </summary>
    static void Write(Text label, int percent) => (label.Content, label.Color) = percent switch
    {
        < 0 => ($"{percent.Grouped()}％", GetRgbColor(TextColor.LightBlue)),
        0 => ("-", GetRgbColor(TextColor.White)),
        _ => ($"+{percent}％", GetRgbColor(TextColor.Yellow)),
    };
}
