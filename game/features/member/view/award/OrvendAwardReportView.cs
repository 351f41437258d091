/*
 * Fills the newsreel with its title, date, gauge, medal, spoken lines and member pictures. A
 * caller enters by InitForComplete or InitForWeekly, which set the gauge at once and then hand
 * back the enumerator of Prepare. Prepare does nothing until that enumerator is run; then it
 * stores the member id, loads the sounds, writes the texts and waits for the pictures.
 * StartAnimation relies on the play type chosen here, and PlayVoice on the stored member id.
 */
using System.Collections;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.OrvendAward;
using Duzoru.Util;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.OrvendAward;

/// <summary>Puts words and pictures into the newsreel. What is seen when is the animator's affair.</summary>
public sealed partial class OrvendAwardReportView : Component
{
    const int Default = 1, Glad = 2, Surprised = 5;

    /// <summary>Any progress is seen as at least so much.</summary>
    const float LeastFill = 0.1f;

    [Authored] Text orvendAwardTitleText = null!, titleText = null!, dateText = null!, progressText = null!, gaugeDescriptionText1 = null!;
    [Authored] Text qiraMemberCommentText1b = null!, qiraMemberCommentText5a = null!;
    [Authored] Text qiraMemberCommentText3a = null!, qiraMemberCommentText3b = null!, qiraMemberCommentText3c = null!;
    [Authored] Image qiraMemberNameImage = null!;
    [Authored] Image[] orvendBackMember = [], orvendBackMember_fun = [], orvendBackMember_surprise = [];
    [Authored] Node gaugeContent = null!, gaugeMaxImage = null!;
    [Authored] Node awardBadge_none = null!, awardBadge_bronze = null!, awardBadge_silver = null!, awardBadge_gold = null!;

    /// <summary>The shine on each medal.</summary>
    [Authored] Node bronzeMask = null!, silverMask = null!, goldMask = null!;

    int qiraMemberMstId;
    bool isPlayTypeComplete;

    /// <summary>
    /// Not an iterator itself: the play type and the full gauge are set during the call, while all
    /// that Prepare does waits until the caller runs the returned enumerator.
    /// </summary>
    public IEnumerator InitForComplete(string title, int year, DateTime endTime, OrvendType type, int qiraMemberMstId, string? userName)
    {
        isPlayTypeComplete = gaugeMaxImage.Active = true;
        Fill(1);
        return Prepare(title, year, endTime, type, qiraMemberMstId, userName);
    }

    /// <summary>
    /// As in InitForComplete, the lines and the gauge are set during the call and the rest when the
    /// enumerator runs. The member's three lines are written only on this path, because Prepare
    /// doesn't call SetupMessage.
    /// </summary>
    public IEnumerator InitForWeekly(
        string title, int year, DateTime endTime, OrvendType type, int qiraMemberMstId, float progress, string? userName)
    {
        SetupMessage(type, userName);
        Fill(progress);
        // The promised medal comes from GetNextOrvendType, which adds one to the enum value, so
        // the order of OrvendType decides what is named here.
        gaugeDescriptionText1.Content = $"ゲージMAXで\n<color=#F5266EFF>{EnumString.ToLabel(GetNextOrvendType(type))}</color>に昇格!!";
        return Prepare(title, year, endTime, type, qiraMemberMstId, userName);
    }

    /// <summary>
    /// Picks three lines by medal and pairs them with the three texts in order. Gold has no lines,
    /// and Zip stops at the shorter side, so the texts then keep what they held.
    /// </summary>
    public void SetupMessage(OrvendType type, string? userName)
    {
        var coach = userName.Literal();
        string[] lines = type switch
        {
            OrvendType.None => ["みんなでシャドウ討伐Ptを集めて\n", "昇格を目指しましょう!!\n", "今週もよろしくお願いします♪\n"],
            OrvendType.Bronze => ["みんなでシャドウを倒しましょう!\n", $"{coach}コーチ、私と一緒に\n", "クエスト行ってくれますか?\n"],
            OrvendType.Silver => [$"{coach}コーチが、\n", "一緒に戦ってくれて嬉しいです!\n", "今週もクエスト頑張りましょう♥\n"],
            _ => [],
        };
        foreach (var (text, line) in new[] { qiraMemberCommentText3a, qiraMemberCommentText3b,
            qiraMemberCommentText3c }.Zip(lines)) text.Content = line;
    }

    public void SetupProgressText(OrvendType currentType) => progressText.Content = currentType.MedalText();

    /// <summary>
    /// Lights the one badge that fits the type and puts out the rest, so it can be called again for
    /// another type. The badge for None has no shine to switch.
    /// </summary>
    public void SetupBadge(OrvendType type)
    {
        awardBadge_none.Active = type == OrvendType.None;
        awardBadge_bronze.Active = bronzeMask.Active = type == OrvendType.Bronze;
        awardBadge_silver.Active = silverMask.Active = type == OrvendType.Silver;
        awardBadge_gold.Active = goldMask.Active = type == OrvendType.Gold;
    }

    public static int GetEmotionType(OrvendType type) => type is OrvendType.Bronze or OrvendType.Silver or OrvendType.Gold ? Glad : Default;

    /// <summary>Nothing comes after gold.</summary>
    public static OrvendType GetNextOrvendType(OrvendType type) =>
        type is >= OrvendType.None and < OrvendType.Gold ? type + 1 : OrvendType.None;

    /// <summary>
    /// Zero or less hides the gauge. Anything above is drawn at no less than LeastFill: 0.04 gives
    /// an anchor of 0.1, while 0.6 stays 0.6. There is no upper limit here, so callers pass 1 for
    /// full.
    /// </summary>
    void Fill(float progress)
    {
        gaugeContent.Active = progress > 0;
        gaugeContent.Area!.AnchorMax = gaugeContent.Area.AnchorMax with { X = MathF.Max(progress, LeastFill) };
    }

    IEnumerator Prepare(string title, int year, DateTime endTime, OrvendType type, int member, string? userName)
    {
        qiraMemberMstId = member;
        LoadSounds();
        orvendAwardTitleText.Content = $"{year}-{title}-";
        titleText.Content = OrvendAwardConfig.OrvendAwardNameFormat.Filled(year, title);
        dateText.Content = "期間:{0:yyyy/MM/dd HH:mm}まで".Filled(endTime);
        qiraMemberCommentText1b.Content = qiraMemberCommentText5a.Content = $"{userName.Literal()}コーチ!\n";
        SetupBadge(type);
        SetupProgressText(type);

        // The portrait comes through a callback and isn't waited for at once, so the name plate is
        // loaded before the wait below. That wait lasts until the callback has handed over a
        // holder, even one without a sprite.
        MixImageHolder? portrait = null;
        QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(member, picture => portrait = picture);
        yield return QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(member, plate => Show(new(plate), qiraMemberNameImage));
        yield return Wait.Until(() => portrait != null);
        // The glad images get the portrait as well, since for None no glad face is loaded and the
        // portrait is what they keep.
        Show(portrait!, [.. orvendBackMember, .. orvendBackMember_fun]);

        // after the portrait, so that the member's joy is what stays
        var faces = EmotionAssetLoader.Instance;
        if (type != OrvendType.None) yield return faces.LoadQiraMemberEmotionSprite(member, GetEmotionType(type),
            face => Show(face, orvendBackMember_fun));
        yield return faces.LoadQiraMemberEmotionSprite(member, Surprised, face => Show(face, orvendBackMember_surprise));
    }

    /// <summary>
    /// Switches each image off when the holder has no sprite, so that no empty image is drawn, and
    /// on again when a later picture has one.
    /// </summary>
    static void Show(MixImageHolder picture, params Image[] images)
    {
        foreach (var image in images)
        {
            picture.SetImage(image);
            image.Enabled = picture.ImageSprite != null;
        }
    }
}
