using System.Collections;
using Duzoru.Model.User;
using Duzoru.Net.Http.Tutorial;
using Zephan.Http;

namespace Duzoru.Model.Login;

// The terms of use. A refusal is a failure, with the server's words for a reason.
public sealed partial class LoginModel
{
    public void IsAgreement(Action<bool> onSuccess, Errors onError) =>
        LegalDocumentApi.IsAgreeLegalDocument(answer => onSuccess(answer is { isAgree: true }), onError);

    /// <summary>The terms have changed since the player agreed.</summary>
    public void SetAgreementAgain(Action onSuccess, Errors onError) =>
        LegalDocumentApi.AgreeLegalDocument(answer => End(answer is { success: true }, answer?.message, onSuccess, onError), onError);

    /// <summary>A new player's first word.</summary>
    public IEnumerator AsyncSetAgreement(Action onSuccess, Errors onError) => TutorialApi.AgreeLegalDocument(answer =>
    {
        userModel = UserModelRepository.Instance.GetOwn();
        End(answer is { success: true }, answer?.message, onSuccess, onError);
    }, onError);

    static void End(bool agreed, string? message, Action onSuccess, Errors onError)
    {
        if (agreed) onSuccess();
        else onError([new NubboResError { reason = message }]);
    }
}
