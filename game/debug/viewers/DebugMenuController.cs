/*
 * Shows member portraits, member emotions and the guide's pictures for checking by eye. Begin
 * fills the drop-down and connects the buttons; each choice or tap starts a load whose callback
 * ends in Show. The chosen member is shared: OnValueChanged sets it and ShowEmotion reads it.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Engine;

namespace Duzoru.Development.Controller;

/// <summary>Pages through the pictures of the members and the guide, each with the bundle and the resource that it came from.</summary>
public sealed class DebugMenuController : DebugSceneController
{
    public const string NaviCharacterAssetbundleName = EmotionAssetLoader.NaviCharacterAssetbundleName;
    public const string NaviCharacterResourceName = EmotionAssetLoader.NaviCharacterResourceName;
    public const string QiraMemberAssetbundleName = EmotionAssetLoader.QiraMemberAssetbundleName;
    public const string QiraMemberResourceName = EmotionAssetLoader.QiraMemberResourceName;
    /// <summary>
    /// Emotion 2 of a member goes under "0102", the guide under "0000". The member's id is no part
    /// of the key, so another member's picture replaces it.
    /// </summary>
    public const string EmotionSpriteKeyNameFormat = "{0:D2}{1:D2}";
    const int maxCount = 13;

    /// <summary>
    /// The numbers go into the loader's call and the resource name, so they must match the
    /// pictures' numbering.
    /// </summary>
    public enum EmotionType { Glad = 2, Angry = 3, Sad = 4, Surprise = 5 }

    /// <summary>The latest picture of each emotion, and the guide's under 0.</summary>
    readonly Dictionary<string, MixImageHolder> emotionSpriteList = [];

    List<QiraMemberMstModel> qiraMemberMstList = [];
    QiraMemberMstModel? member;
    int naviSpriteCount = 1;

    [Authored] DropDown memberSelectDropDown = null!;
    [Authored] Button[] emotionButtons = [];
    [Authored] Button naviUpdateButton = null!;
    [Authored] Image memberSprite = null!, naviSprite = null!;
    [Authored] Text memberResouceText = null!, naviResouceText = null!;

    public void OnValueChanged(int index)
    {
        // An index outside the list leaves no member, and the emotion buttons then do nothing.
        if ((member = qiraMemberMstList.ElementAtOrDefault(index)) is not { } chosen) return;
        var resource = QiraMemberAssetLoader.QiraMemberLImagePrefix + chosen.ResourceName;
        QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(
            chosen, picture => Show(picture, memberSprite, memberResouceText, chosen.AssetBundleName, resource));
    }

    protected override IEnumerator Begin()
    {
        qiraMemberMstList = [.. QiraMemberMstModelRepository.Instance.GetWithoutGraduated().OrderBy(static one => one.QiraMemberMstId)];
        memberSelectDropDown.SetOptions(qiraMemberMstList.Select(static one => one.Name ?? ""));
        memberSelectDropDown.Value = 1;
        // Called by hand because the handler is added only afterwards; the first portrait is thus
        // requested once.
        OnValueChanged(memberSelectDropDown.Value);
        memberSelectDropDown.OnChange.Add(OnValueChanged);
        // Pairs by position: the first button gets Glad, the fourth Surprise. Buttons beyond the
        // fourth get no handler.
        foreach (var (button, type) in emotionButtons.Zip(Enum.GetValues<EmotionType>())) button.OnClick.Add(() => ShowEmotion((int)type));
        naviUpdateButton.OnClick.Add(ShowNextNavi);
        yield break;
    }

    void ShowEmotion(int type)
    {
        if (member?.QiraMemberMstId is not { } id) return;
        Run(EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(id, type, picture =>
        {
            emotionSpriteList[EmotionSpriteKeyNameFormat.Filled(1, type)] = picture;
            Show(picture, memberSprite, memberResouceText, QiraMemberAssetbundleName.Filled(id), QiraMemberResourceName.Filled(id, type));
        }));
    }

    /// <summary>After the last one, a tap only rewinds.</summary>
    void ShowNextNavi()
    {
        // Taps 1 to 13 load pictures 1 to 13 and leave the counter at 14. The next tap sets it
        // back to 1 and loads nothing, and the one after shows picture 1 again.
        var type = naviSpriteCount;
        naviSpriteCount = type > maxCount ? 1 : type + 1;
        if (type > maxCount) return;
        Run(EmotionAssetLoader.Instance.LoadNaviCharacterEmotionSprite(type, picture =>
        {
            emotionSpriteList[EmotionSpriteKeyNameFormat.Filled(0, 0)] = picture;
            Show(picture, naviSprite, naviResouceText, NaviCharacterAssetbundleName, NaviCharacterResourceName.Filled(type));
        }));
    }

    /// <summary>At its own size, or as much smaller as its place demands.</summary>
    static void Show(MixImageHolder picture, Image image, Text line, string? bundle, string resource)
    {
        picture.SetImage(image);
        // Hides the image when the holder has no sprite; the text below still names what was
        // requested.
        image.Enabled = picture.ImageSprite != null;
        image.SetNativeSize();
        // Needs the native size set just before. A picture of 800 by 400 in a place of 400 by 300
        // gives 0.5 and 0.75, so the scale is 0.5; one of 200 by 100 gives 2 and 3, and stays at
        // 1.
        var fit = image.Node.Parent!.Area!.Size / image.Node.Area!.Size;
        image.Node.Scale = new Vector3(MathF.Min(1, MathF.Min(fit.X, fit.Y)));
        line.Content = $"{bundle}\n{resource}";
    }

}
