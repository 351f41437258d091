using Engine;

namespace Duzoru.View.Common;

static class ChosenLook
{
    /// <summary>For tabs and chips that are buttons, not switches: whoever hears of the tap says which is chosen.</summary>
    public static void ShowChosen(this Node choice, bool isChosen)
    {
        choice.Find("On")!.Active = isChosen;
        choice.Find("Off")!.Active = !isChosen;
    }
}
