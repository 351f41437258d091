namespace Server.Login;

static class KeywordCall
{
    sealed record ForbiddenWordMstRecord(string Word, int Status);

    [Answers("/gamelib/queryKeywordList")]
    static object Words(Call call)
    {
        var words = call.Master.Rows<ForbiddenWordMstRecord>().ToLookup(w => w.Status, w => w.Word);
        return new { black = words[0], gray = words[1] };
    }
}
