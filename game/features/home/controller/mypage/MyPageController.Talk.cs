/*
 * Keeps the favourite talking and lets taps and visitors break in. AsyncFavoriteMemberCommentLoop
 * takes lines from highPriorityComments first and then picks idle ones at random, opening the
 * balloon, speaking and closing it for each. Interrupt ends the loop, closes the balloon, lets its
 * caller choose what comes next and starts the loop anew. The routine properties stop the old
 * routine on every assignment, so work is replaced by setting them and ended by setting null. The
 * pools of lines must be filled during entry before StartTalking is called.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Duzoru.Model.MyPage;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using LumoCommon.Core.Extension;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.MyPage;

// The favourite says what waits for the player, and then whatever comes to her mind.
public sealed partial class MyPageController
{
    /// <summary>
    /// In seconds: the pause between two lines, the shortest time a line stays, and the wait before
    /// looking again when there is nothing to say.
    /// </summary>
    const float delayTimeNextComment = 15, delayTimeCloseComment = 5, SecondsWithoutLines = 1;

    [Authored] SkeletonAvatarParts skeletonAvatarParts = null!;
    [Authored] FavoriteAvatarParts favoriteAvatarParts = null!;

    MyPageComments comments = null!;
    /// <summary>
    /// Emptied from the front by the loop. Entry puts in the news, a tap adds an answer at the end,
    /// and SayNext puts a line first.
    /// </summary>
    Queue<MyPageCommentMstRecord> highPriorityComments = [];
    List<MyPageCommentMstRecord> profileComments = [], profileAndIdleComments = [];
    /// <summary>
    /// The last answer to a tap, kept so that the next one differs.
    /// </summary>
    int preTapCommentMstId;

    // Each holds what one actor is doing: giving her something else ends that.
    public Routine? FavoriteMemberCoroutine { get; set => field = Relieve(field, value); }
    public Routine? CardAvatarCoroutine { get; set => field = Relieve(field, value); }
    public Routine? CardAvatarCommentCoroutine { get; set => field = Relieve(field, value); }

    /// <summary>The favourite says something, or a visitor is there.</summary>
    bool IsTalking => favoriteAvatarParts.IsOpen || CardAvatarCoroutine != null;

    public Queue<MyPageCommentMstRecord> GetSystemMyPageComments(IEnumerable<int> commentTypes)
    {
        var runningAreas = QuestScheduleModelRepository.Instance.GetNowEventList().ConvertAll(static one => one.QuestAreaMstId);
        return new(comments.News(commentTypes, runningAreas));
    }

    public List<MyPageCommentMstRecord> GetProfileAndRandomComments(int favoriteQiraMember) => comments.Answers(favoriteQiraMember);

    public List<MyPageCommentMstRecord> GetProfileAndRandomAndIdleComments(int favoriteQiraMember) => comments.Musings(favoriteQiraMember);

    public MyPageCommentMstRecord? GetGraduateMyPageCommentMst() => comments.Farewell;

    /// <summary>
    /// Never ends by itself outside a lesson; it runs until FavoriteMemberCoroutine is set to
    /// something else. With a voice of 7 seconds, a line stays for 7, its balloon closes, and the
    /// next follows 15 seconds later.
    /// </summary>
    public IEnumerator AsyncFavoriteMemberCommentLoop(float initialWaitTime, UserModel userModel)
    {
        if (IsLesson) yield break;
        if (initialWaitTime > 0) yield return Wait.Seconds(initialWaitTime);
        while (true)
        {
            if ((highPriorityComments.TryDequeue(out var urgent) ? urgent : profileAndIdleComments.Random()) is not { } line)
            {
                // Without this wait the loop would spin without ever yielding while there are no
                // lines.
                yield return Wait.Seconds(SecondsWithoutLines);
                continue;
            }
            var isOpen = false;
            favoriteAvatarParts.OpenCommentButton(() => isOpen = true,
                FavoriteAvatarParts.IsButtonInteractable((CommentConditionType)line.type, line.transitionSceneName));
            yield return Wait.Until(() => isOpen);
            favoriteAvatarParts.ShowCommentText(line, mypageRes.directAnnounceMstIdList, null);
            // at the mirror the favourite has lines of her own
            var isDressing = IsActivePopupInPopupList(CostumePopup.Name);
            // A null voice keeps the line up for its reading time in silence.
            yield return Speak(isDressing ? null : GetFavoriteMemberAvatarVoice(line, userModel.FavoriteQiraMember1));
            yield return AsyncCloseFavoriteMemberComment(null);
            yield return Wait.Seconds(delayTimeNextComment);
        }
    }

    public IEnumerator AsyncCloseFavoriteMemberComment(Action? callback)
    {
        // Text and balloon go one after the other, and the callback comes last, so whatever it
        // starts finds the balloon closed.
        var (isHidden, isClosed) = (false, false);
        favoriteAvatarParts.HideCommentText(() => isHidden = true);
        yield return Wait.Until(() => isHidden);
        favoriteAvatarParts.CloseCommentButton(() => isClosed = true);
        yield return Wait.Until(() => isClosed);
        callback?.Invoke();
    }

    /// <summary>
    /// The number is padded to three digits: member 7 with voice "a" gives voice_common_007_a. A
    /// comment without a voice gives null.
    /// </summary>
    public static SoundPlayData? GetFavoriteMemberAvatarVoice(MyPageCommentMstRecord comment, int qiraMemberMstId) =>
        string.IsNullOrEmpty(comment.voice) ? null
            : new(MemberVoices.SheetOf(qiraMemberMstId), $"voice_common_{qiraMemberMstId:D3}_{comment.voice}");

    public void OnClickAvatarFace()
    {
        skeletonAvatarParts.ActionFavoriteMemberAvatar();
        // Ends only the visitor's words. Her own routine goes on, so she stays until it sends her
        // away.
        CardAvatarCommentCoroutine = null;
        CloseVisitorsBalloon();
        Interrupt(() =>
        {
            var fresh = profileComments.Where(line => profileComments.Count == 1 || line.myPageCommentMstId != preTapCommentMstId);
            // Lines already waiting are said instead of an answer, and the remembered answer then
            // stays as it was.
            if (highPriorityComments.Count > 0 || fresh.Random() is not { } answer) return;
            preTapCommentMstId = answer.myPageCommentMstId;
            highPriorityComments.Enqueue(answer);
        });
    }

    /// <summary>The favourite breaks off, and goes on at once with what is to be said then.</summary>
    void Interrupt(Action chooseNext) => FavoriteMemberCoroutine = Run(AsyncCloseFavoriteMemberComment(() =>
    {
        // Must come before StartTalking, since a loop started without delay may take its first
        // line at once.
        chooseNext();
        StartTalking(0);
    }));

    void SayNext(MyPageCommentMstRecord? line)
    {
        // A queue can't take a line at its front, so it is rebuilt: X before A, B gives X, A, B.
        // Null changes nothing, and the loop goes on with its usual choice.
        if (line != null) highPriorityComments = new(highPriorityComments.Prepend(line));
    }

    /// <summary>
    /// Setting the property stops the earlier loop, so two never talk at once.
    /// </summary>
    void StartTalking(float after) => FavoriteMemberCoroutine = Run(AsyncFavoriteMemberCommentLoop(after, userModel));

    /// <summary>Lasts as long as a line takes to read, or to say if that is longer.</summary>
    static IEnumerator Speak(SoundPlayData? voice)
    {
        var sounds = SoundManager.Instance;
        // If the sound isn't ready or the sheet has no file, nothing plays, but the line still
        // stays for its full reading time.
        if (voice is { cueSheetName: { } sheet } && sounds is { IsReady: true } && sounds.IsAcbFileExist(sheet))
        {
            sounds.StopVoiceAll();
            sounds.LoadCueSheet(sheet, isStreamingFiles: false);
            sounds.Play(voice);
        }
        yield return Wait.Seconds(delayTimeCloseComment);
        // A voice of 3 seconds ends within the 5 already waited; one of 8 holds the line for 3
        // more. Without a sound manager the comparison is true at once, so this can't hang.
        if (voice != null) yield return Wait.Until(() => sounds?.IsPlaying(voice) != true);
    }

    static Routine? Relieve(Routine? old, Routine? next)
    {
        old?.Stop();
        return next;
    }
}
