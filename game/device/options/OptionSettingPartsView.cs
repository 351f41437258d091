/*
 * Holds the toggles for the reminders and the purchase alert. Init fills them from the server's
 * answers, and the scene reads the four reminders back when it saves. The alert goes out through
 * SetUseTooMuchToggle without waiting for that, and ShowAlert then records and shows what is
 * stored.
 */
using Duzoru.Net.Http.Coin;
using Engine;

namespace Duzoru.View.OptionSetting;

/// <summary>Four reminders, which the server learns later, and the purchase alert, which is stored at once.</summary>
public sealed class OptionSettingPartsView : Component
{
    const float Barred = 0.4f;

    /// <summary>Unknown where the alert couldn't be asked for.</summary>
    bool? storedAlert;

    /// <summary>
    /// True while ShowAlert moves the toggle, so that this change, should it call
    /// SetUseTooMuchToggle, isn't sent as the player's own.
    /// </summary>
    bool isShowing;

    [Authored] Toggle guildBattleToggle = null!;
    [Authored] Toggle otherEventToggle = null!;

    /// <summary>Carries the guild's call to battle.</summary>
    [Authored] Toggle groupChatToggle = null!;

    [Authored] Toggle staminaFullToggle = null!;
    [Authored] Toggle useTooMuchToggle = null!;

    public void Init(bool isGvgNotification, bool isEventNotification, bool isGvgCallMemberNotification, bool isStaminaNotification,
        bool? alertPurchase)
    {
        SetGuildBattleToggle(isGvgNotification);
        SetOtherEventToggle(isEventNotification);
        SetGroupChatToggle(isGvgCallMemberNotification);
        SetStaminaFullToggle(isStaminaNotification);
        ShowAlert(alertPurchase);
        // Reads storedAlert, so it must follow ShowAlert.
        EnableToggleList(true);
        if (alertPurchase is { } alert) SetUseTooMuchToggle(alert);
    }

    public void SetGuildBattleToggle(bool on) => guildBattleToggle.On = on;
    public void SetOtherEventToggle(bool on) => otherEventToggle.On = on;
    public void SetGroupChatToggle(bool on) => groupChatToggle.On = on;
    public void SetStaminaFullToggle(bool on) => staminaFullToggle.On = on;
    public bool IsGuildBattleToggle() => guildBattleToggle.On;
    public bool IsOtherEventToggle() => otherEventToggle.On;
    public bool IsGroupChatToggle() => groupChatToggle.On;
    public bool IsStaminaFullToggle() => staminaFullToggle.On;

    /// <summary>Where that fails, the switch goes back to what is stored.</summary>
    public void SetUseTooMuchToggle(bool on)
    {
        // With true stored and a failed switch to off, storedAlert is still true and the toggle
        // returns to on.
        if (!isShowing) CoinApi.Instance.UpdatePurchaseAlertSetting(on, () => ShowAlert(on), () => ShowAlert(storedAlert));
    }

    public void EnableToggleList(bool enable)
    {
        foreach (var toggle in (Toggle[])[guildBattleToggle, otherEventToggle, groupChatToggle, staminaFullToggle, useTooMuchToggle])
        {
            // The alert stays barred while its stored value is unknown, even when the others are
            // enabled.
            toggle.Interactable = enable && (toggle != useTooMuchToggle || storedAlert != null);
            toggle.Get<Group>()!.Alpha = toggle.Interactable ? 1 : Barred;
        }
    }

    void ShowAlert(bool? stored)
    {
        // The server's answer may come when the view is already gone.
        if (!this.IsAlive()) return;
        (storedAlert, isShowing) = (stored, true);
        // Unknown shows as off.
        useTooMuchToggle.On = stored == true;
        isShowing = false;
    }
}
