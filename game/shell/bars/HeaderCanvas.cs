using System.Collections;
using System.Globalization;
using Duzoru.Data.User;
using Duzoru.Model.User;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Common.Header;

/// <summary>The player's level, stamina and money at the top of most screens, and when their guild meets next.</summary>
public sealed partial class HeaderCanvas : BarCanvas<HeaderCanvas>
{
    /// <summary>Less could hardly be seen.</summary>
    const float MinExperienceGaugeBarX = 20;

    Routine? staminaCoroutine;

    [Authored] Text headerLevelValueText = null!;
    [Authored] Text expText = null!;
    [Authored] Text staminaText = null!;
    [Authored] Text headerCoinValueText = null!;
    [Authored] Text headerMoneyValueText = null!;
    [Authored] Area staminaBackgroundGauge = null!;
    [Authored] Area staminaGauge = null!;
    [Authored] Area expBackgroundGauge = null!;
    [Authored] Area expGauge = null!;

    public Routine? StaminaCoroutine
    {
        get => staminaCoroutine;
        set
        {
            staminaCoroutine?.Stop();
            staminaCoroutine = value;
        }
    }

    /// <summary>A scene without a header needs none of it: the next one with a header fills it anew.</summary>
    protected override void OnStarted() => Rdb.Instance.Stored += type =>
    {
        if (Node.ActiveInTree && type == typeof(UserDataRecord) && UserModelRepository.Instance.GetOwn() is { } user) SetupUser(user);
    };

    void SetupUser(UserModel user)
    {
        SetCoachLevel(user.CoachLevel);
        if (user.Level == UserLevelupMstModelRepository.Instance.GetMaxLevel()?.Level) SetExpMax();
        else SetExp(user.LevelupExp, user.Exp);
        SetCoin(user.Coin);
        SetMoney(user.Money);
        StaminaCoroutine = Run(AsyncUpdateStamina(user));
    }

    public void SetCoachLevel(int lv) => headerLevelValueText.Content = lv.ToString(CultureInfo.InvariantCulture);
    public void SetCoin(int count) => headerCoinValueText.Content = count.Grouped();
    public void SetMoney(int count) => headerMoneyValueText.Content = count.Grouped();

    public void SetExpMax()
    {
        Fill(expGauge, expBackgroundGauge, 1, 1);
        expText.Content = 0.Grouped();
    }

    /// <param name="max">What the next level takes.</param>
    public void SetExp(int max, int current)
    {
        Fill(expGauge, expBackgroundGauge, current, max);
        expText.Content = (max - current).Grouped();
    }

    public void SetStamina(int current, int max)
    {
        Fill(staminaGauge, staminaBackgroundGauge, Math.Min(current, max), max);
        staminaText.Content = current > max
            ? string.Create(CultureInfo.InvariantCulture, $"<color={GetHtmlColor(TextColor.Red)}>{current}</color>/{max}")
            : string.Create(CultureInfo.InvariantCulture, $"{current}/{max}");
    }

    /// <summary>Stamina comes back second by second without any word of the server.</summary>
    public IEnumerator AsyncUpdateStamina(UserModel user)
    {
        while (true)
        {
            SetStamina(user.Stamina, user.MaxStamina);
            yield return Wait.Seconds(1);
        }
    }

    static void Fill(Area gauge, Area background, int current, int max)
    {
        var width = max > 0 ? background.Size.X * current / max : 0;
        gauge.Node.Active = width > 0;
        // it is filled every second, and a screen at rest shall not be drawn for that
        var size = gauge.Size with { X = MathF.Max(width, MinExperienceGaugeBarX) };
        if (size != gauge.Size) gauge.Size = size;
    }
}
