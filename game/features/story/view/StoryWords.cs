using Engine;

namespace Duzoru.View.Common;

/// <summary>Fills in the names that stories leave open. Where a name isn't known, its place stays as it's written.</summary>
static class StoryWords
{
    const string Favorite = "[神推し]", Coach = "[コーチ名]";

    public static string Fill(string text, string? favoriteName, string? coachName = null)
    {
        if (favoriteName != null) text = text.Replace(Favorite, favoriteName, StringComparison.Ordinal);
        // players choose their names: none of them may colour the story
        return coachName != null ? text.Replace(Coach, coachName.Literal(), StringComparison.Ordinal) : text;
    }
}
