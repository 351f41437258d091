using Duzoru.Config.Deck;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;

namespace Duzoru.View.Deck;

/// <summary>How all screens of decks write their figures.</summary>
static class DeckWords
{
    public static string Number(int number) => number.Grouped();

    /// <summary>Puts a figure into one of the messages of <see cref="DeckConfig"/>.</summary>
    public static string Fill(string message, int number) => message.Filled(Number(number));

    public static string OutOf(object value, int most) => $"{value}/<size=22>{Number(most)}</size>";

    /// <param name="none">For a deck without a role.</param>
    public static string Role(int roleType, string none) => roleType == 0 ? none : CardMstModel.GetRoleLabel(roleType);

    /// <summary>Why the guild battle has this deck.</summary>
    public static string InUse(DeckModel deck) => deck.IsGvg ? DeckConfig.SettingGuildBattleText : DeckConfig.SettingDeckChangeText;

    /// <summary>What the coach's rings add to any of her decks.</summary>
    public static int Power(this JobBonusModel? bonus) => bonus == null ? 0 : bonus.AttackBonus + bonus.DefenceBonus;
}
