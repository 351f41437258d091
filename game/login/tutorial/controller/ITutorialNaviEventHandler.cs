/*
 * Tells a screen that the navigator has finished, and which talk it was.
 */
using Duzoru.View.Tutorial;

namespace Duzoru.EventHandler.Tutorial;

public interface ITutorialNaviEventHandler
{
    void OnFinishNaviTalk(TutorialNaviType tutorialNaviType);
}
