/*
 * Splits what can happen on the gacha pages into one contract for each page or popup, so that a
 * caller depends only on the calls it makes. GachaAnimationController takes the taps and skips of
 * the show, the two result controllers take their own buttons, and their common base takes the
 * answer to the review popup. The exec contract belongs to GachaBaseController and so to the
 * scenes derived from it.
 */
using Duzoru.Model.Gacha;
using Duzoru.View.Gacha;
using Engine;

namespace Duzoru.EventHandler.Gacha;

public interface IGachaEventHandler
{
    void OnMenuTabClick(GachaMenuParts.GachaMenuType gachaMenuType);
    void OnGachaDetailPopupButtonClick(int cardMstId);
    void OnGachaRateDetailPopupButtonClick(int seriesMstId, int qiraMemberMstId);
    void OnGachaPickupArrowClick(bool toLeft, GachaBase gachaBase);
    void OnTicketOnGachaPickupArrowClick(bool toLeft, TicketGachaBase gachaBase);
    void OnGachaConfirmPopupButtonClick(GachaModel? gachaModel);
    void OnTicketGachaConfirmPopupButtonClick(GachaModel? gachaModel);
}

public interface IGachaExecEventHandler
{
    /// <param name="iconSprite">The ticket's picture; nothing for crystals.</param>
    void OnGachaExec(GachaModel gachaModel, bool isTicket, Sprite? iconSprite);
}

public interface IGachaPromotionHandler
{
    /// <summary>
    /// With isNeverAgain set, GachaResultController reports NoShow in place of the given data type.
    /// </summary>
    void OnAppReviewClick(AppReviewDataType appReviewDataType, AppReviewButonType appReviewButonType, bool isNeverAgain);
}

public interface IGachaAnimationEventHandler
{
    void OnAllScreenButtonClick();
    void OnAllSkipButtonClick();
    void SkipMultipleGachaStartAnimation();
    void OnSkipNextAnimation();
    void PlayQiraMemberVoice(int qiraMemberId, int voiceCommentNumber);
    void PlayHighRareVoice();
    void OnBirthdayGachaSkipButton();
}

public interface IGachaOnceResultEventHandler
{
    /// <summary>
    /// No model is passed, since the result page already holds its offer.
    /// </summary>
    void OnGachaConfirmPopupButtonClick();
    void OnGachaDetailPopupButtonClick();
}

public interface IGachaTimesResultEventHandler
{
    void OnGachaResultCardDetailPopupButtonClick(int cardMstId);
    void OnGachaConfirmPopupButtonClick();
}

public interface IGuildBoxGachaEventHandler
{
    void OnTicketGachaConfirmPopupButtonClick(GachaModel? gachaModel);
    void OnClickTransitionGuildBoxGachaItemList();
    void OnClickGachaExec();
}
