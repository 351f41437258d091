/*
 * Holds the login back until the player has agreed to the terms. Agreement() runs as one step of
 * AfterLoginSequence and ends once isIntroductionFinish is true. That flag comes either from the
 * server's answer or from OnIntroductionOk, which closes both ways through the popups.
 */
using System.Collections;
using Duzoru.Config.Login;
using Duzoru.EventHandler.Login;
using Duzoru.Manager.Tutorial;
using Engine;

namespace Duzoru.Controller.Login;

// Nobody plays without having agreed to the terms. New players then read what awaits them.
public sealed partial class LoginController : ILegalAgreeEventHandler, ITutorialLoginEventHandler
{
    const string LegalPopup = "LegalPopupParts", IntroductionPopup = "IntroductionWebViewPopupParts";

    bool isIntroductionFinish;

    IEnumerator Agreement()
    {
        isIntroductionFinish = false;
        // A player before the tutorial isn't looked up on the server: the flag stays false, so the
        // terms are shown.
        if (tutorialType != TutorialManager.TutorialType.BeforeTutorial)
            yield return AsyncLoad((done, failed) => Model.IsAgreement(agreed =>
            {
                isIntroductionFinish = agreed;
                done();
            }, _ => failed()), null);
        if (isIntroductionFinish) yield break;
        OnShowPopup(LegalPopup, null);
        yield return Wait.Until(() => isIntroductionFinish);
    }

    /// <summary>The terms stay until the server has heard it.</summary>
    public void OnAgree()
    {
        // A new player goes on from the terms to the introduction page, anyone else straight to
        // OnIntroductionOk. After an error the flag stays false, and Agreement() goes on waiting.
        if (tutorialType == TutorialManager.TutorialType.BeforeTutorial)
            Run(Model.AsyncSetAgreement(OnSuccessSetAgreement, OnShowErrorPopup));
        else Model.SetAgreementAgain(() => OnHidePopup(LegalPopup, OnIntroductionOk), OnShowErrorPopup);
    }

    public void OnSuccessSetAgreement() =>
        OnHidePopup(LegalPopup, () => OnShowWebView(IntroductionPopup, LoginConstConfig.TutorialIntroductionUrl, null, ""));

    public void OnIntroductionOk() => isIntroductionFinish = true;
}
