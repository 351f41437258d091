using System.Globalization;
using Duzoru.Model.User;

namespace Duzoru.Model.Card;

/// <summary>How the switches of one row stand on a screen, whatever the stored setting says.</summary>
public sealed class CardSwitchSet(CardSwitches row)
{
    public CardSwitches Row => row;

    /// <summary>A bit for each, the first switch being the lowest.</summary>
    public int Switches { get; set; }

    public bool IsOn => row.IsOn(Switches);

    /// <summary>A row that is off leaves out no card.</summary>
    public bool Passes(CardModel card, UserModel? user = null) => !IsOn || row.Fits(Switches, card, user);
}

/// <summary>The same set, with each switch under its name.</summary>
public sealed partial class CardSwitchSet<TKey>(CardSwitchSet row) where TKey : Enum
{
    public bool this[TKey key]
    {
        get => (row.Switches & Bit(key)) != 0;
        set => row.Switches = value ? row.Switches | Bit(key) : row.Switches & ~Bit(key);
    }

    static int Bit(TKey key) => CardSwitches.Nth(Convert.ToInt32(key, CultureInfo.InvariantCulture));
}
