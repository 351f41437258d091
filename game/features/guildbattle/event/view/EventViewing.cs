using System.Collections;
using System.Globalization;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Guild;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>How the event's screens write numbers and times, and fetch the pictures of members.</summary>
static class EventViewing
{
    public static string Grouped(this string? digits) => GvgBattleEventConfig.StringFormatComma(digits ?? "0");
    public static string Written(this DateTime time, string format) => time.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Start and end of a guild's two battles. A slot that it hasn't chosen reads "-".</summary>
    public static string[] Times(int gvgTimeType) => [.. GuildConfig.GetGuildSettingGvgTimeList(gvgTimeType), "-", "-", "-", "-"];

    public static T Make<T>(this T template, Node parent) where T : Component => template.Node.Copy(parent).Get<T>()!;

    /// <summary>The load runs with the scene: popups are filled before they are awake, and lists while they are hidden.</summary>
    public static void ShowFace(this Image image, int member) => Pictures.RunWithScene(image.LoadFace(member));

    public static IEnumerator LoadFace(this Image image, int member) =>
        QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(member, image.FitIfAlive);

    public static IEnumerator LoadNamePlate(this Image image, int member) =>
        QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(member, image.FitIfAlive);

    public static void ShowPortrait(this Image image, int member) => QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(member, picture =>
    {
        if (image.IsAlive()) image.Show(picture);
    });

    public static void Show(this Image image, MixImageHolder picture)
    {
        picture.SetImage(image);
        image.Fit(picture.ImageSprite);
    }

    public static void FitIfAlive(this Image image, Sprite? sprite)
    {
        if (image.IsAlive()) image.Fit(sprite);
    }
}
