using System.Collections;
using Duzoru.Model.Card;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Evolution;

/// <summary>The skills of the evolved card in full, and at a tap those of the base card.</summary>
public sealed class EvolutionCardSkillPopUp : PopupView
{
    public sealed record InitialData(CardModel baseCardModel, CardModel newCardModel);

    public sealed record SkillDetailData(
        int roleType, string name, string levelString, string spString, string description, bool isNewSkill);

    /// <summary>Below the last skill there is room for the button that floats over the list.</summary>
    public const float SkillDetailListTopSpacing = 20, SkillDetailListSpacing = 27, SkillDetailListBottomSpacing = 100;

    [Authored] CardHeaderParts header = null!;
    [Authored] Node skillDetailListContent = null!;

    /// <summary>In the order of a card's skills.</summary>
    [Authored] EvolutionCardSkillDetailParts[] skillDetailParts = [];

    [Authored] ViewChanger skillDetailChangeButtonViewChanger = null!;

    InitialData cards = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData given) return;
        cards = given;
        DoShow(container, action);
        ShowNewSkillDetail();
    }

    public void ShowNewSkillDetail() => ShowSkills(cards.newCardModel, button: 0);
    public void ShowBaseSkillDetail() => ShowSkills(cards.baseCardModel, button: 1);
    public void SetHeader(CardModel cardModel) => header.SetView(cardModel);

    /// <summary>Stacks headings and skills, a frame later, when their heights are known.</summary>
    public IEnumerator RepositionSkillDetailListContent()
    {
        yield return null;
        var y = -SkillDetailListTopSpacing;
        foreach (var part in skillDetailListContent.Children)
        {
            part.Area!.AnchoredPosition = new(0, y);
            y -= part.Area.Size.Y + SkillDetailListSpacing;
        }
        var list = skillDetailListContent.Area!;
        list.Size = list.Size with { Y = SkillDetailListBottomSpacing - y };
    }

    static SkillDetailData? Describe(SkillChange change) => change.After is { Exists: true } skill
        ? new(skill.RoleType, skill.Name, $"{change.Learned.Level}/{change.Learned.MaxLevel}", $"{skill.Sp}", skill.Description,
            change.IsNew)
        : null;

    void ShowSkills(CardModel card, int button)
    {
        foreach (var (view, change) in skillDetailParts.Zip(SkillChange.Between(cards.baseCardModel, card))) view.SetView(Describe(change));
        SetHeader(card);
        skillDetailChangeButtonViewChanger.Current = button;
        Run(RepositionSkillDetailListContent());
    }
}
