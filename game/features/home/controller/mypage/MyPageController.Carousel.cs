/*
 * Fills the carousel with the player's cards and answers its stops and taps. LoadCardModel pairs
 * slots with cards for AsyncLoadCoverFlow, and when the carousel stops, OnCoverflowStop either
 * lets the favourite speak or runs a visit through AsyncDisplayCardAvatar. The visit and its
 * balloon run as two routines, held in properties that stop the old routine when a new value is
 * set. OnClickCard flips isEnableCoverFlow, which is also read when the scene is left and when the
 * screen checks whether it is at rest.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Duzoru.Model.Card;
using Duzoru.Model.MyPage;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using LumoCommon.Core.Extension;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.MyPage;

// The player's cards turn above the stage, and the member of the one in front comes for a visit.
public sealed partial class MyPageController
{
    [Authored] CardAvatarParts cardAvatarParts = null!;

    /// <summary>Off while a card is enlarged.</summary>
    bool isEnableCoverFlow = true;
    /// <summary>
    /// Set when a card is enlarged and read only when it shrinks, so it may still name the last
    /// card afterwards.
    /// </summary>
    CardButton? scaledCard;

    public IEnumerator AsyncLoadCoverFlow(UserModel userModel) => LoadCardModel(cards =>
    {
        mainView.LoadCardImage([.. cards.Select(static card => card.CardMstId)]);
        if (MyPageSetting.Center != CenterContentType.AppealCardSimple) mainView.ShowDeckCardList();
    });

    /// <summary>In the order of their slots. One whose card is gone is left out.</summary>
    public IEnumerator LoadCardModel(Action<IEnumerable<CardModel>> callback)
    {
        List<HomeCardModel> slots = [];
        List<CardModel> cards = [];
        // Insist repeats a failed load until it succeeds, so both lists are filled before the
        // callback gets the query.
        yield return Insist<List<HomeCardModel>>(HomeCardModelRepository.Instance.GetAllFromCacheOrDownload, found => slots = found);
        yield return Insist<List<CardModel>>(
            static (found, failed) => CardModelRepository.Instance.GetAllFromCacheOrDownload(found, failed, isBlock: false),
            found => cards = found);
        // The inner join keeps the order of the sorted slots. With slot 2 holding card 7, slot 1
        // holding card 9 and card 7 missing, only card 9 comes out.
        callback(
            from slot in slots
            orderby slot.Index
            join card in cards on slot.CardDataId equals card.CardDataId
            select card);
    }

    public void OnCoverflowStop(int selectMstId)
    {
        var memberId = CardMstModelRepository.Instance.GetByCardMstId(selectMstId)?.QiraMemberMstId ?? 0;
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(memberId) is not { } member) return;
        // Tested before the favourite, so a deleted member gets the farewell line even if she is
        // the favourite. In both Interrupt cases it is the favourite's own loop that speaks the
        // line.
        if (member.IsDeleted) Interrupt(() => SayNext(GetGraduateMyPageCommentMst()));
        else if (memberId == userModel.FavoriteQiraMember1) Interrupt(() => SayNext(GetProfileAndRandomComments(memberId).Random()));
        else CardAvatarCoroutine = Run(AsyncDisplayCardAvatar(memberId));
    }

    /// <summary>
    /// Without an introduction the visitor still comes, but silently, and the favourite isn't
    /// interrupted for her.
    /// </summary>
    public IEnumerator AsyncDisplayCardAvatar(int mstId)
    {
        var line = comments.Introductions(mstId).Random();
        if (line != null)
        {
            // The closing routine is deliberately not stored here: if the property is set again by
            // the time the visitor has come, the favourite has started something new and the
            // visitor's line is dropped.
            FavoriteMemberCoroutine = null;
            Run(AsyncCloseFavoriteMemberComment(null));
        }
        var hasCome = false;
        skeletonAvatarParts.SetupCardMemberAvatar(mstId, () => hasCome = true);
        yield return Wait.Until(() => hasCome);
        // the favourite has the floor, if she was touched meanwhile
        if (FavoriteMemberCoroutine != null) line = null;
        // Runs beside Speak, so the time for reading counts from here and not from when the
        // balloon is open.
        if (line != null) CardAvatarCommentCoroutine = Run(AsyncShowCardAvatarComment(line));
        yield return Speak(line == null ? null : GetCardMemberAvatarVoice(line));
        // This stops the very routine that is running. StartTalking is still reached because no
        // yield stands between; a yield added after this call might never resume.
        HideCardAvatar();
        StartTalking(delayTimeNextComment);
    }

    public IEnumerator AsyncShowCardAvatarComment(MyPageCommentMstRecord comment)
    {
        var isOpen = false;
        cardAvatarParts.Node.Active = true;
        // Clears what the last visitor said before the balloon opens; the new text waits until it
        // is open.
        cardAvatarParts.HideCommentTextImmediately();
        cardAvatarParts.OpenCommentButton(comment.qiraMemberMstId, () => isOpen = true);
        yield return Wait.Until(() => isOpen);
        cardAvatarParts.ShowCommentText(comment.comment ?? "", null);
    }

    public static SoundPlayData? GetCardMemberAvatarVoice(MyPageCommentMstRecord comment) =>
        GetFavoriteMemberAvatarVoice(comment, comment.qiraMemberMstId);

    public void HideCardAvatar()
    {
        // also a balloon that is only opening: its text would stay when the visitor has left
        CardAvatarCoroutine = CardAvatarCommentCoroutine = null;
        skeletonAvatarParts.LeaveCardMemberAvatar(null);
        CloseVisitorsBalloon();
    }

    public void OnClickCard(CardButton card)
    {
        if (MyPageSetting.Center == CenterContentType.AppealCardSimple) return;
        EventMask.Instance?.Show(MaskType.Scene);
        // Flipped first, because all that follows reads the new state: false means that this tap
        // enlarges a card, true that it puts one back.
        isEnableCoverFlow = !isEnableCoverFlow;
        mainView.OnClickCard(isEnableCoverFlow, static () => EventMask.Instance?.Hide(MaskType.Scene));
        // The stored card shrinks, whichever was tapped, and the carousel turns again only when it
        // is back in size. The callback reads the field when it runs, not its value at the tap.
        if (isEnableCoverFlow) scaledCard?.ScaleToOriginSize(() => mainView.CoverFlowEnable = isEnableCoverFlow);
        else
        {
            (mainView.CoverFlowEnable, scaledCard) = (false, card);
            card.SetMaskAndEffect(mainView.FocusCardMask, mainView.FocusCardEffect, mainView.HomeCardButton);
            card.ScaleToLargeSize();
        }
        FadeBars(isShown: isEnableCoverFlow);
    }

    public void OnClickShowDeckCard()
    {
        mainView.ShowDeckCardList();
        mypageBackgroundParts?.HideAppealCard();
        // Read again on the next entry, so the home opens with the same centre.
        MyPageSetting.Center = CenterContentType.DeckCard;
    }

    public void OnClickShowAppealCardSimple()
    {
        mainView.HideDeckCardList();
        mypageBackgroundParts?.ShowAppealCard();
        MyPageSetting.Center = CenterContentType.AppealCardSimple;
    }

    /// <summary>
    /// The balloon closes only after its text has been cleared.
    /// </summary>
    void CloseVisitorsBalloon() => cardAvatarParts.ClearCommentText(() => cardAvatarParts.CloseCommentButton(null));
}
