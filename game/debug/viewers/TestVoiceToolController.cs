/*
 * Lists the voice cues of a chosen member and plays them singly or in an endless round. Begin
 * waits for the sound manager and then hands memberChoice its callbacks; choosing a member stops
 * the voice and fills the cue list, and choosing a cue plays it. The buttons step through the same
 * drop-down. While isContinuousPlay is set, OnFrame watches the player in playing and steps on
 * when it has ended; DoStopVoice ends the round.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Development.View;
using Duzoru.Model.QiraMember;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.Development.Controller;

/// <summary>Plays all that a member can say, one by one or in a row.</summary>
public sealed class TestVoiceToolController : DebugSceneController
{
    const string Folder = "login/";

    /// <summary>
    /// The player of the voice started last, or null after a stop or when nothing could be played.
    /// With null, OnFrame doesn't step on.
    /// </summary>
    SoundPlayer? playing;
    bool isContinuousPlay, isListing;

    [Authored] MemberChoice memberChoice = null!;
    [Authored] DropDown voiceIdDropdown = null!;
    [Authored] Toggle sortToggle = null!;
    [Authored] Image ContinuousPlayButtonImage = null!;

    public override bool IsViewFooter => true;

    public void OnSyllabaryDropdownChange()
    {
        SetMemberNameDropdown();
        OnMemberNameDropdownChange();
    }

    public void OnMemberNameDropdownChange()
    {
        // Comes first, or the old member's voice and a running round would carry on into the new
        // list.
        DoStopVoice();
        if (memberChoice.Chosen is { } member) SetVoiceIdDropdown(member.QiraMemberMstId);
        else OnShowOkPopup("QiraMemberMstModelがありません。\nログインしてください。", null, null);
    }

    public void OnVoiceIdDropdownChange()
    {
        // Filling the list changes the drop-down, which can call this; isListing keeps a voice
        // from starting just because a member was picked.
        if (!isListing) DoPlayVoice();
    }

    public void OnNextButtonClick() => Step(1);
    public void OnBackButtonClick() => Step(-1);
    public void OnPlayButtonClick() => DoPlayVoice();
    public void OnStopButtonClick() => DoStopVoice();

    public void OnContinuousPlayButtonClick()
    {
        isContinuousPlay = true;
        ContinuousPlayButtonImage.Color = new Color(0, 1, 0, 1);
        DoPlayVoice();
    }

    public override void PreTransitionSceneAction() => DoStopVoice();

    /// <summary>By the number at the end of their names; equal ones keep their order.</summary>
    public static IEnumerable<string> OrderbyVoiceId(IEnumerable<string> cues) =>
        cues.OrderBy(static cue => int.TryParse(cue.Split('_')[^1], CultureInfo.InvariantCulture, out var id) ? id : int.MaxValue);

    protected override IEnumerator Begin()
    {
        DebugConsole.Current?.DestroyPanel();
        // Choosing a member reads cue sheets through the manager, so the choice may only begin
        // once it is ready.
        yield return Wait.Until(static () => SoundManager.Instance is { IsReady: true });
        memberChoice.Begin(Consonant.a, static member => $"{member.QiraMemberMstId:D3}: {member.Name}",
            OnSyllabaryDropdownChange, OnMemberNameDropdownChange);
    }

    protected override void OnFrame()
    {
        if (isContinuousPlay && playing?.Status == SoundStatus.Ended) OnNextButtonClick();
    }

    void SetMemberNameDropdown() => memberChoice.ListRow();

    void SetVoiceIdDropdown(int memberId)
    {
        // Member 7 gives login/voice_common_007 and login/voice_battle_007. Each sheet comes
        // sorted by number with the common one first; with the toggle on, both are sorted as one
        // list, and of equal numbers the common cue leads.
        var cues = GetCueInfoList($"{Folder}voice_common_{memberId:D3}").Concat(GetCueInfoList($"{Folder}voice_battle_{memberId:D3}"));
        isListing = true;
        voiceIdDropdown.SetOptions(sortToggle.On ? OrderbyVoiceId(cues) : cues);
        voiceIdDropdown.Value = 0;
        isListing = false;
    }

    IEnumerable<string> GetCueInfoList(string cueSheetName)
    {
        // The file is loaded only if it exists, but the sheet is looked up either way. If none is
        // found, a popup tells so and an empty list is returned, so the other sheet's cues are
        // still offered.
        if (SoundManager.Instance!.IsAcbFileExist(cueSheetName)) SoundManager.Instance.LoadCueSheet(cueSheetName, isStreamingFiles: false);
        if (World.Sounds.FindSheet(cueSheetName) is { } sheet) return OrderbyVoiceId(sheet.Cues.Select(static cue => cue.Name));
        OnShowOkPopup($"{cueSheetName} がありません", null, null);
        return [];
    }

    /// <summary>
    /// Goes round at both ends. Adding count keeps the remainder from going negative: among 5 cues,
    /// back from 0 gives (0 - 1 + 5) % 5 = 4, and on from 4 gives 0. The new value starts the voice
    /// through OnVoiceIdDropdownChange.
    /// </summary>
    void Step(int by)
    {
        var count = voiceIdDropdown.Options.Count;
        // without another to change to, the drop-down tells nobody
        if (count <= 1) DoPlayVoice();
        else voiceIdDropdown.Value = (voiceIdDropdown.Value + by + count) % count;
    }

    void DoPlayVoice()
    {
        SoundManager.Instance!.StopVoiceAll();
        playing = null;
        // The sheet's name is the cue's without its last underscore and what follows:
        // voice_common_007_12 is sought in login/voice_common_007. A cue's name therefore needs an
        // underscore, or the slice throws.
        if (voiceIdDropdown.Options.ElementAtOrDefault(voiceIdDropdown.Value) is { } cue)
            playing = SoundManager.Instance.Play(Folder + cue[..cue.LastIndexOf('_')], cue)?.Player;
        else OnShowOkPopup("ボイスデータが、ありません", null, null);
    }

    void DoStopVoice()
    {
        playing = null;
        isContinuousPlay = false;
        ContinuousPlayButtonImage.Color = Color.White;
        // Leaving the scene comes here too, perhaps before there is a sound manager, hence the
        // null check.
        SoundManager.Instance?.StopVoiceAll();
    }
}
