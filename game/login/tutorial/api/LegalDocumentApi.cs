/*
 * Asks whether the player has agreed to the terms, and reports that they agree. Both calls only
 * hand the answer on: unlike the agreement in TutorialApi, this one changes neither the stored
 * player nor the tutorial step.
 */
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Tutorial;

/// <summary>The terms of use change now and then, and are agreed to again.</summary>
public static class LegalDocumentApi
{
    public sealed class IsAgreeLegalDocumentRes : AppResBase
    {
        public bool isAgree { get; set; }
    }

    public sealed class AgreeLegalDocumentRes : CommonRes;

    public static INubboAPI IsAgreeLegalDocument(Action<IsAgreeLegalDocumentRes?> callback, Errors? onError) =>
        AppMsgPackDataApi.Post("/api/legal_document/is_agree_legal_document", callback, onError);

    public static INubboAPI AgreeLegalDocument(Action<AgreeLegalDocumentRes?> callback, Errors? onError) =>
        AppMsgPackDataApi.Post("/api/legal_document/agree_legal_document", callback, onError);
}
