using Place = Duzoru.View.MemberLibrary.MemberViewList.Favorite;

namespace Duzoru.Model.QiraMember;

/// <summary>What a tap on a member means while a favourite is being chosen, and the words for it.</summary>
/// <param name="place">The one that is being filled.</param>
/// <param name="holder">Who is in it now; nothing while it's empty.</param>
/// <param name="held">The place that the tapped member has now, if any.</param>
public sealed class FavoriteChange(Place place, string? holder, string tapped, Place held)
{
    public bool IsReset => held == place;

    /// <summary>The other place of an exchange; "" when it's none.</summary>
    public string Exchanged => IsReset ? "" : Label(held);

    public static string Label(Place favorite) => favorite switch
    {
        Place.God => "神推し",
        Place.Second => "2推し",
        Place.Third => "3推し",
        _ => "",
    };

    /// <summary>Nothing when the change may be made.</summary>
    public string? Refusal(bool hasThird) =>
        IsReset && place == Place.Second && hasThird ? "3推しが設定されているため\n2推しの解除はできません\n解除する場合は\n先に3推しを解除してください"
        : IsReset && place == Place.God ? "神推しは未設定にすることができません\n神推しを変更する場合は\n別のメンバーを選択してください"
        : Exchanged != "" && holder == null ? "指定の推しメンが未設定のため\n他の推しメンに設定しているメンバーを\n選択できません"
        : null;

    public string Question(bool isTutorial) =>
        IsReset ? $"{tapped}を{Label(place)}から\n解除しますか？"
        : Exchanged != "" ? $"{Exchanged}の{tapped}と\n{Label(place)}の{holder}を\n入れ替えますか？"
        : $"{Label(place)}を{tapped}に\n{(isTutorial ? "設定" : "変更")}しますか？";
}
