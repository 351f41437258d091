/*
 * Shows the player's registered age group in two dialogs that share one table of messages.
 * CoinCreditLimitErrorView receives the group with its data, while CoinAgeVerifyDialogView starts
 * a verification when it starts and writes the group when the answer comes back to it as event
 * handler.
 */
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.Controller.Coin;

/// <summary>Tells the player how old the payment service takes her to be.</summary>
public abstract class AgeGroupDialogView : PopupView
{
    /// <summary>
    /// The position is the service's group number: 0 is unregistered, 1 under 16, 2 from 16 to 19,
    /// 3 from 20. The order must not change.
    /// </summary>
    static readonly string[] Groups =
    [
        "年齢が登録されていません",
        "あなたは\n<color=#fff600>【16歳未満】</color>に登録されています。",
        "あなたは\n<color=#fff600>【16歳以上〜20歳未満】</color>に登録されています。",
        "あなたは\n<color=#fff600>【20歳以上】</color>に登録されています。",
    ];

    [Authored] Text ageRangeText = null!;

    /// <summary>
    /// A number outside 0 to 3 finds no entry and leaves the text as it was.
    /// </summary>
    public void SetAgeGroup(int ageGroup) => ageRangeText.Content = Groups.ElementAtOrDefault(ageGroup) ?? ageRangeText.Content;
}

/// <summary>A minor has reached what she may spend in a month.</summary>
public sealed class CoinCreditLimitErrorView : AgeGroupDialogView
{
    public sealed record InitialData(int ageGroup);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var group)) return;
        // Written before the popup opens, so it appears with the right group.
        SetAgeGroup(group);
        base.Show(container, data, action);
    }
}

/// <summary>Asks the service for the player's age group itself.</summary>
public sealed class CoinAgeVerifyDialogView : AgeGroupDialogView, IPurchaseGameLibAgeEventHandler
{
    public sealed record InitialData;

    Action? onProceed;

    /// <summary>
    /// Keeps the step to go on with until OnRegisterAgeFinished runs it; without one stored, that
    /// call does nothing.
    /// </summary>
    [Spare] public void OnAgeInfoRequired(Action proceed) => onProceed = proceed;
    public void OnRegisterAgeFinished() => onProceed?.Invoke();
    public void OnVerifyAgeFinished(AgeVerification ageVerification) => SetAgeGroup(ageVerification.getGroup());
    public void OnRegisterAgeFailure(GameLibErrorModel error) => PurchaseLog.Failed(error);
    public void OnVerifyAgeFailure(GameLibErrorModel error) => PurchaseLog.Failed(error);
    public void OnProcessStart() { }
    /// <summary>
    /// The sequence hands over its next step here, so it must be invoked for the sequence to
    /// continue.
    /// </summary>
    public void OnProcessFinished(Action action) => action();

    protected override void OnStarted() => new PurchaseGameLibAgeSequence(this).VerifyAge();
}
