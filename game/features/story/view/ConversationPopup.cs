/*
 * Plays a list of story lines with two sides of speakers, a name, a text and voices. Show sets the
 * stage and starts Load, which fetches names, voices and faces behind an event mask and then calls
 * Next for the first line. For each line Begin moves the speakers and returns the words to be
 * written. End silences the voices and clears the stage, and TellEnd reports to the scene, which
 * does the hiding.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.Data.Mst;
using Duzoru.EventHandler.Common;
using Duzoru.Model.User;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.View.Common;

/// <summary>Plays a story over the scene: two sides of a stage on which speakers come and go, and a window with what they say.</summary>
public sealed partial class ConversationPopup : StoryPopupView
{
    /// <summary>
    /// Shared by both sides, and filled by Load for the whole cast before the first line.
    /// </summary>
    readonly StoryFaces<StorySpeaker> faces = new(static (speaker, callback) => speaker.LoadFace(callback));
    ConversationPopupData story = null!;
    /// <summary>
    /// Index 0 is left and 1 is right, as SideOf expects; this follows from the numbers of
    /// LocationType.
    /// </summary>
    StorySide[] sides = [];
    string? favoriteName, coachName;

    [Authored] Image conversationBackground = null!;
    [Authored] Node characterContainer = null!;
    [Authored] Text CharacterNameText = null!;
    [Authored] HyphenationTextComponent messageHyphenationText = null!;
    [Authored] Node skipButton = null!;

    protected override Text MessageText => messageHyphenationText.uiText;
    protected override int LineCount => story.storyDataList.Count;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not ConversationPopupData given) return;
        story = given;
        sides = [.. Enum.GetValues<LocationType>().Select(side => new StorySide(characterContainer, faces, side, given.isEventQuestStory))];
        conversationBackground.Sprite = given.background;
        conversationBackground.Node.Active = given.background != null;
        CharacterNameText.Content = "";
        // Stays hidden while things load; Next brings it up with the first line.
        skipButton.Active = false;
        if (container.Get<PopupList>() is { } popups && popups.GetMask(this)?.Get<Image>() is { } mask)
            popups.SetupMaskColor(mask, given.popupMaskType);
        CommonBelt.Instance?.Show();
        base.Show(container, data, action);
        Run(Load());
    }

    /// <summary>
    /// The belt that Show brought up is put away before the caller's action runs.
    /// </summary>
    public override void Hide(Action? action) => base.Hide(() =>
    {
        CommonBelt.Instance?.Hide();
        action?.Invoke();
    });

    public override void Next()
    {
        skipButton.Active = true;
        base.Next();
    }

    /// <summary>
    /// Closing early counts as an ending, so it takes the same path as the last line.
    /// </summary>
    public override void Close() => End();

    protected override void TellEnd() =>
        BaseController.Tell<IConversationPopupEventHandler>(controller => controller.EndConversation(this));

    protected override string Begin(int line)
    {
        var now = story.storyDataList[line];
        var before = line > 0 ? story.storyDataList[line - 1] : null;
        var speaker = SpeakerOf(now);
        // The guide has no member record, so her name is a constant; an id without a record leaves
        // the name empty.
        CharacterNameText.Content = speaker.IsNavi ? NaviCharacterName : MemberOf(speaker.MemberId)?.name ?? "";

        // True only when the speaker's side changes. For lines on the left, left and right, just
        // the third one answers, and the left side falls silent.
        var answers = before != null && SideOf(before) != SideOf(now);
        if (answers) SideOf(before!).FallSilent();
        SideOf(now).Speak(speaker, now.characterSizeType, answers);
        PlayCharacterVoice(now, speaker);
        return StoryWords.Fill(now.storyText, favoriteName, coachName);
    }

    protected override void End()
    {
        // Skipping and reaching the last line can both lead here; once isAnimationEnd is set,
        // nothing is ended again.
        if (isAnimationEnd) return;
        MemberVoices.StopAll();
        foreach (var side in sides) side.Leave();
        base.End();
    }

    IEnumerator Load()
    {
        EventMask.Instance?.Show(MaskType.Transition);
        try
        {
            // The story's words use the favourite's nickname, whereas the name above the window is
            // the full one.
            favoriteName = MemberOf(story.favoriteQiraMemberId)?.nickName;
            var cast = story.storyDataList.ConvertAll(SpeakerOf);
            // Id 0 is the guide, who has no member voices; each member is loaded once, however
            // many lines she has.
            foreach (var member in cast.Select(static speaker => speaker.MemberId).Where(static member => member != 0).Distinct())
                MemberVoices.Load(member);
            yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => coachName = user.Name, onError: null);
            yield return faces.Load(cast);
            isFinishLoadEmotionSprite = true;
            // Loading may be done before the window has opened, and the first line has to wait for
            // both. The mask is lifted in the finally block, so a failed load doesn't leave the
            // screen blocked.
            yield return Wait.Until(() => isWindowOpen);
        }
        finally { EventMask.Instance?.Hide(MaskType.Transition); }
        Next();
    }

    static void PlayCharacterVoice(StoryData line, StorySpeaker speaker)
    {
        // A line without a voice returns before the stop, so the voice of the line before may
        // finish.
        if (line.voice is null or "" or "NULL") return;
        MemberVoices.StopAll();
        // A guide's line, or a voice that isn't a number, silences the one before but plays
        // nothing.
        if (!speaker.IsNavi && int.TryParse(line.voice, CultureInfo.InvariantCulture, out var voice))
            MemberVoices.Play(speaker.MemberId, voice);
    }

    /// <summary>
    /// Whatever isn't Right counts as left, so an unknown number still finds a side.
    /// </summary>
    StorySide SideOf(StoryData line) => sides[line.locationType == (int)LocationType.Right ? 1 : 0];

    StorySpeaker SpeakerOf(StoryData line)
    {
        var character = (CharacterType)line.characterType;
        if (character == CharacterType.Navi) return new(0, line.emotionType);
        // The favourite's lines take the member from the popup's data and ignore the id in the
        // script.
        var member = character == CharacterType.FavoriteMember ? story.favoriteQiraMemberId : line.qiraMemberMstId;
        return story.isEventQuestStory
            ? new(member, line.emotionType, line.memberAssetBundleName, line.memberResourceName)
            : new(member, line.emotionType);
    }

    static QiraMemberMstRecord? MemberOf(int qiraMemberMstId) =>
        Rdb.Instance.GetDataSync<QiraMemberMstRecord>(row => row.qiraMemberMstId == qiraMemberMstId).FirstOrDefault();
}
