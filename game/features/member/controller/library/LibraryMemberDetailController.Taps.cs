/*
 * Answers the taps on the member page: tabs, the step to the next favourite, voices and the HP
 * popup. The step writes the next id to qiraMemberMstId and runs InitialSequence again, so the
 * page is rebuilt by the same path as at first. GetHpStatus fills two of the three HP shares and
 * ShowLove the third; the total on the page and the popup both read these fields.
 */
using System.Collections;
using Duzoru.Model.User;
using Duzoru.Net.Http.Job;
using Duzoru.View.Common;
using Duzoru.View.MemberLibrary;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.Controller.MemberLibrary;

public sealed partial class LibraryMemberDetailController
{
    const string favoriteAflertMessege = "2推し、3推しの推しメン設定をしてください";

    static readonly Popup<MemberHpStatusPopupView.InitData> HpStatus = new("HPStatusPopup");
    /// <summary>
    /// Voice numbers that are played in turn. introVoiceCount and otherVoiceCount index them, so
    /// both must stay below the lengths.
    /// </summary>
    static readonly int[] introduceNums = [4, 41], otherNums = [3, 5, 12, 15, 17, 19, 23, 33];

    [Authored] Node memberProfileHpBackgroundParts = null!;
    [Authored] Text totalHpValueText = null!;

    int introVoiceCount, otherVoiceCount;
    int coachLevelHp, jobRingHp, lovePointHp;

    int TotalHp => GetTotalHp(coachLevelHp, jobRingHp, lovePointHp);

    public void OnMemberDetailMenuTab(DetailType detailType)
    {
        SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(CommonSeType.SeButtonClick));
        ShowTab(detailType);
    }

    public void OnChangeToFavoriteMember(FavoriteType favoriteType)
    {
        // A second InitialSequence beside a running one would work on the same qiraMemberMstId and
        // the same parts.
        if (isChanging) return;
        // Dropping the empty places closes the gaps: 12, 0, 7 becomes 12, 7, and the step after
        // God shows 7.
        int[] favorites = [.. Favorites.Where(static member => member != 0)];
        if (favoriteType == FavoriteType.None) changeViewButton.SetFavoriteType(FavoriteType.God);
        else if (favoriteType == FavoriteType.God && favorites.Length < 2) ShowPopupFavoriteMemberAlert(null);
        else
        {
            // With three favourites God (1 < 3) leads to Second and favorites[1], while Third (3 <
            // 3 fails) returns to God and favorites[0]. With two, Second already returns to God.
            var next = (int)favoriteType < favorites.Length ? favoriteType + 1 : FavoriteType.God;
            if (next == FavoriteType.God) memberStatusParts.HideFavoriteMemberBadge();
            changeViewButton.SetFavoriteType(next);
            qiraMemberMstId = favorites[(int)next - 1];
            isViewAlbumButton = true;
            Run(InitialSequence(isAnimation: true));
        }
    }

    public void ShowPopupFavoriteMemberAlert(Action? callback) => OnShowOkPopup(favoriteAflertMessege, null, callback);

    public void OnPlayVoice(VoiceType voiceType)
    {
        // Returns before StopAll when there's nothing to say, so a voice that is playing goes on.
        if ((voiceType == VoiceType.Introduce ? NextIntroduction() : NextOther()) is not { } voice) return;
        MemberVoices.StopAll();
        PlayVoice(qiraMemberMstId, voice);
    }

    public void UpdateIntroduceNumVoiceOrder() => introVoiceCount = (introVoiceCount + 1) % introduceNums.Length;
    public void UpdateOtherNumVoiceOrder() => otherVoiceCount = (otherVoiceCount + 1) % otherNums.Length;

    public void OnMemberHpStatusView() => Open(HpStatus, new(TotalHp, coachLevelHp, jobRingHp, lovePointHp));

    public IEnumerator GetHpStatus(Action callback)
    {
        // Set as soon as the method is called, not when the returned routine runs, since this
        // isn't an iterator. A level without a row counts as 0.
        coachLevelHp = UserLevelupMstModelRepository.Instance.GetByLevel(userModel.CoachLevel)?.MaxHp ?? 0;
        return JobApi.GetJobBonus(answer =>
        {
            jobRingHp = answer?.jobBonus?.hpBonus ?? 0;
            callback();
        }, GiveUp);
    }

    public int GetTotalHp(int coachMaxHp, int jobHpBonus, int loveHpBonus) => coachMaxHp + jobHpBonus + loveHpBonus;

    void ShowTab(DetailType tab)
    {
        favoriteMemberTabParts.SetEnableTabButtonWithChangeTextColor(tab);
        ProfileParts.Active = tab == DetailType.Profile;
        memberProfileHpBackgroundParts.Active = tab == DetailType.Avater;
        memberStatusParts.ShowOrHideAvater(tab == DetailType.Avater);
    }

    /// <summary>A member who has only one of them says that one each time.</summary>
    int? NextIntroduction()
    {
        int[] known = [.. introduceNums.Where(voice => MemberVoices.Has(qiraMemberMstId, voice))];
        if (known.Length == 0) return null;
        // The turn moves on even if the member lacks the voice that is due: one who has only 41
        // says 41 when 4 is due, and again when 41 is.
        var due = introduceNums[introVoiceCount];
        UpdateIntroduceNumVoiceOrder();
        return known.Contains(due) ? due : known[0];
    }

    int NextOther()
    {
        var due = otherNums[otherVoiceCount];
        UpdateOtherNumVoiceOrder();
        return due;
    }
}
