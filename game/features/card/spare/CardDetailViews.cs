/*
 * Closes the skill popup under a second name for Close.
 */
namespace Duzoru.View.CardDetail;

public sealed partial class CommonCardSkillPopUp
{
    public void HideCommonCardSkillPopUp() => Close();
}
