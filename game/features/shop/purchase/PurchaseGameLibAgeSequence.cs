/*
 * Runs the age calls of the payment service as steps, so that the handler hears of start, result
 * and failure.
 */
using HarkinGameLib;

namespace Zephan.Purchase;

/// <summary>Registers and reads the player's age.</summary>
public sealed class PurchaseGameLibAgeSequence(IPurchaseGameLibAgeEventHandler eventHandler) : PurchaseGameLibSequence(eventHandler)
{
    /// <summary>
    /// Also fails when the age can't be read back after it was registered.
    /// </summary>
    public void RegisterAge(bool isMinor, string birthday) => Step(
        (done, failed) => PurchaseGameLibAgeManager.RegisterAge(isMinor, birthday, done, failed),
        eventHandler.OnRegisterAgeFinished, eventHandler.OnRegisterAgeFailure);

    public void VerifyAge() =>
        Step<AgeVerification>(PurchaseGameLibAgeManager.VerifyAge, eventHandler.OnVerifyAgeFinished, eventHandler.OnVerifyAgeFailure);
}
