/*
 * Presents both guilds first and the outcome later, in two steps. Init fills names, totals and
 * portraits and stores the outcome in resultType; SetWinLoseResult reads it to reveal a header and
 * dim portraits. Init has to come first, because until then resultType is Win.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Data.GvgOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>The two guilds with their totals and favourites, and at last the verdict, which dims whoever hasn't won.</summary>
public sealed class GvgOutBattleResultPartsView : Component
{
    public enum ResultType { Win = 1, Lose = 2, Draw = 3 }

    const float VerdictTime = 0.35f;

    static readonly Color LeaderColor = Color.Parse("#696969");

    ResultType resultType = ResultType.Win;

    [Authored] Text battleEventHeaderText = null!;
    [Authored] Node battleResultWinHeader = null!, battleResultLoseHeader = null!, battleResultDrawHeader = null!;
    [Authored] Text myGuildNameText = null!, myGuildTotalGuildPointText = null!;
    [Authored] Text enemyGuildNameText = null!, enemyGuildTotalGuildPointText = null!;
    [Authored] Image battleResultMyLeader = null!, battleResultEnemyLeader = null!;

    public void Init(GvgResultRecord gvgResult)
    {
        var (own, enemy) = (gvgResult.selfTotalGuildPoint, gvgResult.enemyTotalGuildPoint);
        // Seen from the player's side: 1200 to 900 is Win, 900 to 1200 is Lose, and equal totals
        // are Draw.
        resultType = own > enemy ? ResultType.Win : own < enemy ? ResultType.Lose : ResultType.Draw;
        battleEventHeaderText.Content = $"{gvgResult.gvgTitle}　第{gvgResult.lastBattleTerm}試合";
        ShowGuild(myGuildNameText, myGuildTotalGuildPointText, gvgResult.selfGuildName, own);
        ShowGuild(enemyGuildNameText, enemyGuildTotalGuildPointText, gvgResult.enemyGuildName, enemy);
        ShowFavorite(battleResultMyLeader, gvgResult.selfFavoriteQiraMember);
        ShowFavorite(battleResultEnemyLeader, gvgResult.enemyFavoriteQiraMember);
    }

    public void SetWinLoseResult()
    {
        // The array has to keep the order of ResultType, whose values start at 1: Draw is 3 and
        // picks index 2.
        var header = ((Node[])[battleResultWinHeader, battleResultLoseHeader, battleResultDrawHeader])[(int)resultType - 1];
        (header.Active, header.Scale) = (true, new(2));
        header.ScaleTo(1, VerdictTime).Ease(Ease.OutBack);
        // A win dims only the enemy's portrait, a loss only the own one, and a draw meets both
        // conditions and dims both.
        if (resultType != ResultType.Win) battleResultMyLeader.ColorTo(LeaderColor, VerdictTime);
        if (resultType != ResultType.Lose) battleResultEnemyLeader.ColorTo(LeaderColor, VerdictTime);
    }

    static void ShowGuild(Text nameText, Text totalText, string? name, int total)
    {
        if (nameText.IsGiven(!string.IsNullOrEmpty(name))) nameText.SetLine(name);
        // A total of 0 is a real score and is shown; a negative one counts as missing.
        if (totalText.IsGiven(total >= 0)) totalText.Content = total.Grouped();
    }

    static void ShowFavorite(Image image, int member) => QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(member, picture =>
    {
        // The picture may arrive after the view is gone, so the image is checked before it is
        // touched.
        if (!image.IsAlive()) return;
        picture.SetImage(image);
        // Without a sprite the image is switched off, so no empty picture is drawn.
        image.Enabled = picture.ImageSprite != null;
    });
}
