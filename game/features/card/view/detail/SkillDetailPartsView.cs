/*
 * Writes one skill's name, level, SP and description, and colours and aligns them by whether there
 * is a skill. The shorter SetView takes a skill record, or null for an empty place, and turns it
 * into plain values for the longer one, which does all the writing. Callers that have no record
 * can use the longer one directly.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.CardDetail;

/// <summary>All about one skill.</summary>
public sealed class SkillDetailPartsView : Component
{
    public const string TextNone = CardSkill.None, TextHyphen = "-", TextSkillLevelHeading = "スキルLv.";

    [Authored] Text skillNameText = null!, skillLevelHeadingText = null!, skillLevelText = null!, skillUseSpText = null!;
    [Authored] Text skillDescriptionHeadingText = null!;
    [Authored] HyphenationTextComponent skillDescriptionText = null!;

    /// <summary>One picture for each kind of skill.</summary>
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger skillRoleTypeImage = null!;

    /// <param name="skill">Nothing when the card has none in this place.</param>
    public void SetView(SkillMstRecord? skill, string levelHeadingText, string levelText, bool isNewSkill = false)
    {
        // An empty place gets the "none" text for name and description and hyphens for level and
        // SP. The level heading is kept, but levelText and isNewSkill are dropped. Role type 0 is
        // only a filler, as its picture is hidden.
        if (skill == null) SetView(false, 0, TextNone, TextHyphen, TextNone, levelHeadingText, TextHyphen, false);
        else SetView(true, skill.roleType, skill.name ?? "", skill.sp.Grouped(),
            skill.description ?? "", levelHeadingText, levelText, isNewSkill);
    }

    /// <param name="isNewSkill">The card gets it by evolving.</param>
    public void SetView(bool hasSkill, int roleType, string name, string spText, string description, string levelHeadingText,
        string levelText, bool isNewSkill)
    {
        (skillNameText.Content, skillUseSpText.Content) = (name, spText);
        (skillLevelHeadingText.Content, skillLevelText.Content) = (levelHeadingText, levelText);
        skillDescriptionText.SetText(description);
        skillRoleTypeImage.Node.Active = hasSkill;
        skillRoleTypeImage.Current = roleType;

        // Set before the name, which copies this colour below: a new skill turns both yellow, any
        // other leaves both white. Without a skill the heading stays white and only the name turns
        // light blue.
        skillDescriptionHeadingText.Color = GetRgbColor(hasSkill && isNewSkill ? TextColor.Yellow : TextColor.White);
        skillNameText.Color = hasSkill ? skillDescriptionHeadingText.Color : GetRgbColor(TextColor.LightBlue);
        // Real numbers stand at the right edge; the hyphens of an empty place are centred.
        skillLevelText.Align = skillUseSpText.Align = hasSkill ? TextAlign.Right : TextAlign.Center;
        foreach (var text in (Text[])[skillLevelText, skillUseSpText, skillDescriptionText.uiText])
            text.Color = GetRgbColor(hasSkill ? TextColor.Navy : TextColor.LightGray);
    }
}
