/*
 * Presents one member with her profile, two pictures and a voice button. Show accepts only
 * InitData and otherwise returns without opening. It loads the voices and fills the texts before
 * the base class opens the popup, and then requests the pictures. Hiding the popup stops the
 * voices.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The member on a hall's poster introduces herself.</summary>
public sealed class GuildFavoriteMemberDetailPopup : PopupView
{
    /// <summary>The member's two introductions, which take turns.</summary>
    static readonly int[] introduceNums = [4, 41];

    public sealed record InitData(QiraMemberMstModel qiraMemberMstModel);

    /// <summary>
    /// The count is a place in introduceNums and wraps round to stay within it. Show does not reset
    /// it, so a popup that is opened again carries on with the next introduction.
    /// </summary>
    int qiraMemberMstId, introVoiceCount;

    [Authored] Text teamNameText = null!, nickNameText = null!, birthdayText = null!, birthplaceText = null!;
    [Authored] Text constellationText = null!, bloodTypeText = null!, periodText = null!;
    [Authored] Image memberNameImage = null!, keyVisualImage = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData(var member)) return;
        MemberVoices.Load(qiraMemberMstId = member.QiraMemberMstId);
        SetStatus(member);
        base.Show(container, data, action);
        SetVisualImage(member);
        SetNameImage(member);
    }

    public override void Hide(Action? action)
    {
        ClosePopup();
        base.Hide(action);
    }

    public void SetStatus(QiraMemberMstModel? model)
    {
        if (model == null) return;
        teamNameText.Content = model.Team;
        nickNameText.Content = model.NickName ?? "";
        birthdayText.Content = model.BirthdayText;
        birthplaceText.Content = model.Birthplace ?? "";
        constellationText.Content = model.Constellation ?? "";
        bloodTypeText.Content = model.BloodType ?? "";
        periodText.Content = model.Period ?? "";
    }

    /// <summary>
    /// The picture can arrive after the popup is gone, hence the check before the image is touched.
    /// If no sprite came, the image is switched off.
    /// </summary>
    public void SetVisualImage(QiraMemberMstModel model) => QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(model, picture =>
    {
        if (!this.IsAlive()) return;
        picture.SetImage(keyVisualImage);
        keyVisualImage.Enabled = picture.ImageSprite != null;
    });

    public void SetNameImage(QiraMemberMstModel model) =>
        Run(QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(model, memberNameImage.Fit));

    /// <summary>
    /// Stops what is playing first, so that introductions don't overlap. Presses play 4, 41, then 4
    /// again.
    /// </summary>
    public void OnPlayVoice()
    {
        MemberVoices.StopAll();
        MemberVoices.Play(qiraMemberMstId, introduceNums[introVoiceCount]);
        UpdateIntroduceNumVoiceOrder();
    }

    public void UpdateIntroduceNumVoiceOrder() => introVoiceCount = (introVoiceCount + 1) % introduceNums.Length;
    public void ClosePopup() => MemberVoices.StopAll();
}
