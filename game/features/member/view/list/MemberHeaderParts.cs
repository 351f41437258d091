/*
 * Keeps the heading buttons in step with the list of members below them. A tap plays the click
 * sound and then takes the same way as a choice made by code: the buttons are restyled first, and
 * then the scene is told which heading to sample.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.MemberLibrary;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.MemberLibrary;

/// <summary>The rows of the syllabary above a list of members. A button is known by its heading.</summary>
public class MemberHeaderParts : Component
{
    [Authored] Button[] memberConsonantButtonList = [];

    /// <summary>Chooses a row as the player would, but silently.</summary>
    public void SetMemberTypeButton(string consonant)
    {
        ChangeToEnableButtonWithEnableTextOutLine(consonant);
        BaseController.Tell<IMemberConsonantEventHandler>(scene => scene.OnSampling(consonant));
    }

    public void OnSetMemberTypeButton(Text memberText)
    {
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(CommonSeType.SeButtonClick));
        SetMemberTypeButton(memberText.Content);
    }

    public void ChangeToEnableButtonWithEnableTextOutLine(string consonant)
    {
        foreach (var button in memberConsonantButtonList)
        {
            var heading = Heading(button);
            // The chosen row can't be tapped again and wears the outline. A text that matches no
            // heading leaves each row tappable and without one.
            button.Interactable = heading.Content != consonant;
            heading.Get<Outline>()!.Enabled = !button.Interactable;
        }
    }

    protected override void OnCreated()
    {
        // Each handler holds its own button, and reads the heading at the tap rather than now.
        foreach (var button in memberConsonantButtonList) button.OnClick.Add(() => OnSetMemberTypeButton(Heading(button)));
    }

    static Text Heading(Button button) => button.Node.Find("HeadingText")!.Get<Text>()!;
}
