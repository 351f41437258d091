namespace Server.Tutorial;

/// The page is content/pages/legal_document/getTermsDocument.html. Players are asked again when this number goes up.
static class Terms
{
    public const int Version = 1;

    [Answers("/api/legal_document/is_agree_legal_document")]
    static object IsAgreed(Call call) => new { isAgree = call.Player.Get<Progress>().AgreedTerms >= Version };

    [Answers("/api/legal_document/agree_legal_document", Changes = true)]
    static object Agree(Call call)
    {
        call.Player.Get<Progress>().AgreedTerms = Version;
        return new { success = true, message = "" };
    }

    /// The first time, it also opens the way into the game.
    [Answers("/api/tutorial/agree_legal_document", Changes = true)]
    static object Begin(Call call)
    {
        var way = new Way(call);
        way.Progress.AgreedTerms = Version;
        return new { success = true, message = "", nextTutorialMstId = (int)way.Pass(Step.Terms), userData = call.User };
    }
}
