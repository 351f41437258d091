/*
 * Handles the naming step: ask, check, send, and go on. StartChangeName opens the popup with
 * SetUserName as its answer, and each refusal leads through AskAgain back to StartChangeName. An
 * accepted name is followed by a question for the current step, whose answer GoOn takes.
 */
using Duzoru.Config.Common;
using Duzoru.Config.Profile;
using Duzoru.Model.User;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Tutorial;
using TutorialType = Duzoru.Manager.Tutorial.TutorialManager.TutorialType;

namespace Duzoru.Controller.Tutorial;

// The newcomer names themselves. A name that can't be used is told so, and asked for again.
public sealed partial class TutorialStoryController
{
    /// <summary>Stays in the field when it is refused.</summary>
    string typedName = "";

    public void StartChangeName() =>
        OnShowPopup(nameof(TutorialEditNamePopup), new TutorialEditNamePopup.InitData(SetUserName, typedName), null);

    public void SetUserName(string userName)
    {
        // Kept before the checks, so that a refused name is in the field when the popup opens
        // again.
        typedName = userName;
        // The order matters, because IsNullOrWhiteSpace is true for an empty name as well: "" gets
        // the first message, two spaces get the second, and only other names reach Judge.
        if (string.IsNullOrEmpty(userName)) AskAgain(ProfileConfig.EditUserNameErrorMessage);
        else if (string.IsNullOrWhiteSpace(userName)) AskAgain(CommonMessageConfig.SpaceErrorMessage);
        else TypedText.Judge(userName, isFit =>
        {
            if (isFit) Send(userName);
            else AskAgain(TypedText.Unfit);
        });
    }

    void AskAgain(string reason) => OnShowOkPopup(reason, StartChangeName, null);

    void Send(string userName) => TutorialApi.SetUserName(userName, answer =>
    {
        // A missing answer counts as a refusal, with an empty text as its reason.
        if (answer is { success: true }) Run(Tutorial.AsyncGetNowTutorial(GoOn, onError: null));
        else AskAgain(answer?.message ?? "");
    }, errors => OnShowErrorPopup(errors, StartChangeName, null));

    void GoOn(TutorialType now)
    {
        // Read again, because the stored user was loaded before the name was changed.
        userModel = UserModelRepository.Instance.GetOwn()!;
        // The gift is told in this same scene, so it starts here without a transition. Step 0
        // makes Next begin with Fetch, which loads the lines of the new type.
        if (now != TutorialType.GetFavoriteCard)
        {
            GoTo(now);
            return;
        }
        (currentTutorialType, step) = (now, 0);
        StartGetFavoriteCard();
    }
}
