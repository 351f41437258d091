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

    [Authored] CardHeaderParts header = null!;

    /// <summary>In the order of a card's skills.</summary>
    [Authored] SkillDetailPartsView[] skillDetailParts = [];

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

    void ShowSkills(CardModel card, int button)
    {
        SetHeader(card);
        skillDetailChangeButtonViewChanger.Current = button;
        foreach (var (view, skill, old) in skillDetailParts.Zip(card.Skills, cards.baseCardModel.Skills))
        {
            // levels are taken along; a skill in a new place has only its own
            var levels = old.Exists ? old : skill;
            var isNewSkill = skill.Mst?.skillMstId != old.Mst?.skillMstId;
            const string heading = SkillDetailPartsView.TextSkillLevelHeading;
            if (skill.Exists) view.SetView(skill.Mst, heading, $"{levels.Level}/{levels.MaxLevel}", isNewSkill);
            else view.SetView(false, 0, CardSkill.None, "-", CardSkill.None, heading, "- / -", false);
        }
    }
}
