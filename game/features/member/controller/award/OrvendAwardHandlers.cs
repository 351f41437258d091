/*
 * Passes taps on the award's pages to the controllers, so that the views needn't know what a tap
 * leads to.
 */
using Duzoru.Model.OrvendAward;

namespace Duzoru.EventHandler.OrvendAward;

public interface IOrvendAwardTopEventHandler
{
    void OnClickRankDetailButton();
    void OnClickMedalListDetailButton(OrvendTopModel orvendTopModel);
    void OnClickTweetButton(string? url);
    void OnClickMiniTutorialButton();
}

public interface IOrvendAwardReportEventHandler
{
    void OnClickNext();
    void OnClickSkip();
    void OnClickEndScene();
}
