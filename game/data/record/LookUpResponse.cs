namespace Duzoru.Data.MyPage;

// An app store's answer to the question for the current version, JSON.
public class LookUpResponse
{
    public int resultCount { get; set; }
    public LookUpResultRecord[]? results { get; set; }
}

public class LookUpResultRecord
{
    public string? version { get; set; }
}
