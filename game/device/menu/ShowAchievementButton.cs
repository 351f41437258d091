/*
 * Passes a tap on the achievements button to its controller through an interface, so that the
 * button needs to know no controller class.
 */
using Duzoru.EventHandler.OtherMenu;
using Duzoru.View.Common;

namespace Duzoru.View.OtherMenu
{
    public sealed class ShowAchievementButton : BaseButton<IShowAchievementEventHandler>
    {
        public override void Execute(IShowAchievementEventHandler controller) => controller.OnShowAchievementButton();
    }
}

namespace Duzoru.EventHandler.OtherMenu
{
    public interface IShowAchievementEventHandler
    {
        void OnShowAchievementButton();
    }
}
