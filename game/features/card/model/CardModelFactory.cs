using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Zephan;

namespace Duzoru.Model.Card;

/// <summary>For whoever has all rows of a card at hand; <see cref="CardModelRepository"/> looks them up.</summary>
public sealed class CardModelFactory : ZephanSingleton<CardModelFactory>
{
    public CardModel Create(
        CardDataRecord? data, CardMstRecord? card, QiraMemberMstRecord? member, QiraTeamMstRecord? team, SeriesMstRecord? series,
        SkillMstRecord? frontSkill, SkillMstRecord? backSkill, SkillMstRecord? autoSkill, SkillMstRecord? questSkill) =>
        new(data, card, member, team, series, frontSkill, backSkill, autoSkill, questSkill);
}
