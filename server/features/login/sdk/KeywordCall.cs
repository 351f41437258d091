namespace Server.Login;

static class KeywordCall
{
    [Answers("/gamelib/queryKeywordList")]
    static object Words(Call call)
    {
        var words = call.Master.Rows<ForbiddenWordMstRecord>().ToLookup(w => w.Status, w => w.Word);
        return new { black = words[Verdict.Forbidden], gray = words[Verdict.Doubtful] };
    }
}
