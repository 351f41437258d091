/*
 * Lets the buttons on bonus popups ask the scene to close them. A tap comes through BaseButton to
 * Execute, which passes the handler the popup and the action last given to SetAction. The button
 * neither closes the popup nor runs the action: both are left to the handler.
 */
using Duzoru.EventHandler.MyPage;
using Engine;

namespace Duzoru.EventHandler.MyPage
{
    /// <summary>The home closes its bonus popups in its own way, and goes on with the next.</summary>
    public interface ILoginBonusEventHandler
    {
        void OnChangeAnimation(Animator popupAnimator, Animator[] stampAnimators);
        void OnHideLoginBonusPopup(View.Common.PopupView popupView, Action? action);
        void OnHideHelpPackLoginBonusPopup(View.Common.PopupView popupView, Action? action);
    }
}

namespace Duzoru.View.Common
{
    /// <summary>Closes the bonus popup on whose own object it stands.</summary>
    public abstract class BonusButton : BaseButton<ILoginBonusEventHandler>
    {
        protected PopupView popupView = null!;
        protected Action? action;

        protected override void OnCreated()
        {
            base.OnCreated();
            // The popup is looked up once, so it has to be on the same object when the button is
            // created.
            popupView = Get<PopupView>()!;
        }

        public void SetAction(Action? newAction) => action = newAction;
        /// <summary>
        /// Binds the id now for a call without arguments: with 7, the action later calls
        /// newAction(7). Unlike the overload above, it stores an action even for null, which then
        /// does nothing.
        /// </summary>
        public void SetAction(int objectId, Action<int>? newAction) => action = () => newAction?.Invoke(objectId);
    }

    public sealed class HideLoginBonusPopupButton : BonusButton
    {
        public override void Execute(ILoginBonusEventHandler controller) => controller.OnHideLoginBonusPopup(popupView, action);
    }

    public sealed class HideHelpPackLoginBonusPopupButton : BonusButton
    {
        public override void Execute(ILoginBonusEventHandler controller) => controller.OnHideHelpPackLoginBonusPopup(popupView, action);
    }
}
