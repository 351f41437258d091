/*
 * Builds the scrolling skill list from copies of two templates, a heading and a skill sheet.
 * SetView clears the old entries, adds the new ones from top to bottom and starts Reposition. That
 * coroutine waits one frame, stacks the entries by their heights, sizes the list to fit and then
 * calls onComplete, so positions are final only from that call on.
 */
using System.Collections;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>The four skills of a card one below the other, under a heading for quests and one for guild battles.</summary>
public sealed class SkillDetailScrollView : Component
{
    /// <summary>
    /// The values are indexes into places, whose first entry is empty because counting starts at 1.
    /// A new category needs its label at the matching index.
    /// </summary>
    public enum SkillCategory { Front = 1, Back = 2, Auto = 3, Quest = 4 }

    public sealed record SkillDetailData(int roleType, string name, int sp, string description, int level, int maxLevel, bool isNewSkill);

    static readonly string[] places = ["", "前衛", "後衛", "自動", "クエスト"];

    [Authored] Node skillViewList = null!;
    [Authored] SkillDetailHeading skillDetailHeadingTemplate = null!;
    [Authored] SkillDetailPartsView skillDetailPartsTemplate = null!;
    [Authored(Optional = true)] float spacing = 27, topSpacing, bottomSpacing = 100;

    Action? onRepositionComplete;

    /// <summary>A skill that the card lacks is handed in as nothing.</summary>
    public void SetView(SkillDetailData? quest, SkillDetailData? front, SkillDetailData? back, SkillDetailData? auto, Action? onComplete)
    {
        onRepositionComplete = onComplete;
        // The children are copied to an array first, since destroying them changes the collection
        // being walked. They have to be gone before the new entries come, as Reposition stacks
        // whatever children it finds.
        foreach (var old in skillViewList.Children.ToArray()) old.DestroyNow();
        AddSkillDetailHeading("クエストスキル");
        AddSkillDetailParts(SkillCategory.Quest, quest);
        AddSkillDetailHeading("ギルドバトルスキル");
        AddSkillDetailParts(SkillCategory.Front, front);
        AddSkillDetailParts(SkillCategory.Back, back);
        AddSkillDetailParts(SkillCategory.Auto, auto);
        Run(Reposition());
    }

    public Area AddSkillDetailHeading(string title)
    {
        var heading = skillDetailHeadingTemplate.Node.Copy(skillViewList);
        heading.Get<SkillDetailHeading>()!.SetTitle(title);
        return heading.Area!;
    }

    public Area AddSkillDetailParts(SkillCategory category, SkillDetailData? data)
    {
        const string heading = SkillDetailPartsView.TextSkillLevelHeading;
        var sheet = skillDetailPartsTemplate.Node.Copy(skillViewList);
        // The template must have a node at Head/Place with a Text on it.
        sheet.Find("Head/Place")!.Get<Text>()!.Content = places[(int)category];
        var view = sheet.Get<SkillDetailPartsView>()!;
        // Null picks the overload for an empty place, which shows a hyphen instead of the empty
        // level text.
        if (data == null) view.SetView(null, heading, "");
        else view.SetView(true, data.roleType, data.name, $"{data.sp}", data.description, heading, $"{data.level}/{data.maxLevel}",
            data.isNewSkill);
        return sheet.Area!;
    }

    public IEnumerator Reposition()
    {
        // by then the copies have their sizes
        yield return null;
        // Going down makes y smaller. With top spacing 0, spacing 27 and heights 60 and 200, the
        // entries stand at 0 and -87 and y ends at -314. Bottom spacing 100 then gives a list
        // height of 100 + 314 = 414, which includes the gap after the last entry.
        var y = topSpacing;
        foreach (var item in skillViewList.Children.Select(static child => child.Area!))
        {
            item.AnchoredPosition = new(0, y);
            y -= item.Size.Y + spacing;
        }
        skillViewList.Area!.SizeDelta = skillViewList.Area.SizeDelta with { Y = bottomSpacing - y };
        onRepositionComplete?.Invoke();
    }
}

public sealed class SkillDetailHeading : Component
{
    [Authored] Text titleText = null!;

    public void SetTitle(string title) => titleText.Content = title;
}
