namespace Zephan.GameLib.Login;

/// <summary>The outcomes of a login for a game without transfers. This one hears <see cref="IGameLibLoginEventHandler"/>.</summary>
public abstract class AbstractGameLibLoginHandler
{
    public abstract void OnGameLibRestrationRequired(Action confirmed);
    public abstract void OnGameLibRestorationFailure();
    public abstract void OnGameLibServerMaintenance();
    public abstract void OnGameLibInvalidUser();
    public abstract void OnGameLibLoginFailure(int code, string message);
    public abstract void OnPaymentLoginSuccess();
    public abstract void OnNubboBannedUser();
    public abstract void OnLoginSuccess();
    public virtual void OnModerationLoginSuccess() { }
}
