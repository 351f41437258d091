using System.Globalization;
using System.Numerics;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>A day of a bonus sheet, with up to three lines below its picture.</summary>
public sealed class StampPartsView : StampCell
{
    const float CardScale = 0.84f;

    [Authored] Text[] getTexts = [];
    [Authored] Node iconGold = null!;

    bool isCard;

    public Animator stampAnimators => animator;

    /// <summary>An empty line leaves its text as it is.</summary>
    /// <param name="load">Is given what takes the picture.</param>
    public void Setup(string? get1, string? get2, string? get3, Action<Action<Sprite?>>? load, bool isCard)
    {
        foreach (var (text, line) in getTexts.Zip([get1, get2, get3]))
            if (!string.IsNullOrEmpty(line)) text.SetLine(line);
        this.isCard = isCard;
        if (isCard) icon.Node.Scale = new Vector3(CardScale, CardScale, 1);
        load?.Invoke(SetImage);
    }

    public void SetupHolder(string? get1, string? get2, string? get3, MixImageHolder holder, bool isCard) =>
        Setup(get1, get2, get3, show => show(holder.ImageSprite), isCard);

    public void SetImage(Sprite? sprite) => icon.SetPicture(sprite, isTilted: isCard);

    public void SetNumber(int number) => numberText.Content = number.ToString("D2", CultureInfo.InvariantCulture);

    public void SetIconGold(bool isGold) => iconGold.Active = isGold;
}
