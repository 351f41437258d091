using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.Model.Deck;

/// <summary>What a deck is good at: each card gives its role a point for each star. The server reckons the same.</summary>
public static class DeckRole
{
    public static JobRoleType Of(IReadOnlyCollection<CardMstRecord> cards)
    {
        return Of(Points(CardRoleType.Attack), Points(CardRoleType.Recovery), Points(CardRoleType.SupportBuff, CardRoleType.SupportDebuff));

        int Points(params CardRoleType[] roles) =>
            cards.Where(card => roles.Contains((CardRoleType)card.role)).Sum(static card => card.rare);
    }

    /// <summary>Among equals attack goes before recovery, and that before support.</summary>
    public static JobRoleType Of(int attack, int recovery, int support) => Math.Max(attack, Math.Max(recovery, support)) switch
    {
        < 1 => JobRoleType.None,
        var most when most == attack => JobRoleType.Attack,
        var most when most == recovery => JobRoleType.Recovery,
        _ => JobRoleType.Support,
    };
}
