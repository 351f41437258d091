/*
 * Fills a popup with the skill of the card it is given: the card supplies the skill's id, level
 * and present cost, and the skill repository the name, description, role and category. Show opens
 * the popup first and then passes the data to SkillDataInput, which can also be called alone to
 * change the content.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>A card of either battle, as far as the popup about its skill needs it.</summary>
public interface IBattleSkillCard
{
    int SkillMstId { get; }
    int SkillLevel { get; }
    int SkillMaxLevel { get; }

    /// <summary>What playing it would cost now.</summary>
    int NeededSp { get; }
}

/// <summary>"SkillDetailPopup": what a card's skill does, shown while the card is held.</summary>
public sealed class GvgBattleSkillDetailPopupView : PopupView, IReads<IBattleSkillCard>
{
    [Authored] Image SkillRoleImage = null!;
    [Authored, ForEach(typeof(CardRoleType))] Sprite[] RoleIconSprite = [];
    [Authored] Node SubTitleFrontBaseImage = null!, SubTitleBackBaseImage = null!, subTitleQuestBaseImage = null!;
    [Authored] Text SkillNameText = null!, SkillDescriptionText = null!, SkillLevelText = null!, SkillEffectNeedSPText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        Show(container, action);
        SkillDataInput(data);
    }

    public void SkillDataInput(object? data)
    {
        // Data that is no battle card, or a skill id that the repository doesn't know, leaves the
        // texts and pictures as they were.
        if (data is not IBattleSkillCard card || SkillMstModelRepository.Instance.GetBySkillId(card.SkillMstId) is not { } skill) return;
        // At most one of the three title bases is on; Auto and Quest share the last.
        SubTitleFrontBaseImage.Active = skill.Category == SkillCategory.Front;
        SubTitleBackBaseImage.Active = skill.Category == SkillCategory.Back;
        subTitleQuestBaseImage.Active = skill.Category is SkillCategory.Auto or SkillCategory.Quest;
        // Roles count from 1 and the sprites from 0, so role 1 takes the first sprite.
        SkillRoleImage.ShowOneOf(RoleIconSprite, skill.RoleType - 1);
        SkillNameText.Content = skill.Name ?? "";
        SkillDescriptionText.Content = skill.Description ?? "";
        SkillLevelText.Content = $"{card.SkillLevel}/{card.SkillMaxLevel}";
        SkillEffectNeedSPText.Content = $"{card.NeededSp}";
    }
}
