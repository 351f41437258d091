using System.Globalization;
using System.Numerics;
using Duzoru.Data.OptionSetting;
using Engine;

namespace Duzoru.View.OptionSetting;

/// <summary>One channel of the mixing desk. The echo on its knob grows and dances with the volume, and sleeps at 0.</summary>
public sealed class Fader : Component
{
    const float SmallestEcho = 0.62f, WidestSway = 11, SongSeconds = 0.9f, BeatsPerSecond = 1.1f;

    float remembered;

    double singsUntil;

    [Authored] Slider slider = null!;
    [Authored] Toggle toggle = null!;
    [Authored] Text number = null!;
    [Authored] Image echo = null!;
    [Authored] Sprite awake = null!;
    [Authored] Sprite singing = null!;
    [Authored] Sprite asleep = null!;

    /// <summary>Keeps the three from swaying as one.</summary>
    [Authored(Optional = true)] float phase;

    public float Value => slider.Value;

    /// <summary>What was heard last, and comes back when the channel is switched on again.</summary>
    public float Heard => Value > 0 ? Value : remembered;

    public bool IsOn { get => toggle.On; set => slider.Interactable = toggle.On = value; }

    public void Fill(float value, float heard) => (slider.Value, remembered) = (value, heard);

    public void Show(float value)
    {
        slider.Value = value;
        number.Content = Value.ToString(CultureInfo.InvariantCulture);
    }

    public void Switch(bool isOn)
    {
        remembered = Heard;
        slider.Interactable = isOn;
        slider.Value = isOn ? remembered : 0;
    }

    public void Sing() => singsUntil = World.Now + SongSeconds;

    protected override void OnFrame()
    {
        var loudness = Value / VolumeConfigValue.defaultMaxVolume;
        var sings = World.Now < singsUntil;
        var swing = MathF.Sin((float)(World.Now * BeatsPerSecond % 1 + phase) * MathF.Tau) * loudness;
        var size = float.Lerp(SmallestEcho, 1, loudness) * (sings ? 1.12f : 1);
        echo.Sprite = loudness == 0 ? asleep : sings ? singing : awake;
        echo.Node.Scale = Vector3.Lerp(echo.Node.Scale, new(size, size * (1 + 0.06f * MathF.Abs(swing)), 1), 0.4f);
        echo.Node.Turn = new(0, 0, swing * WidestSway);
    }
}
