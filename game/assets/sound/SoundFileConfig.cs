namespace LumoCommon.Config;

public interface ISoundFileConfig
{
    /// <summary>Sheets whose names begin so hold voices.</summary>
    string cvFilePrefix { get; }
}

public class SoundFileDefaultConfig : ISoundFileConfig
{
    const float volumeCoefficient = 0.2f;

    public string cvFilePrefix => "login/voice_";

    /// <summary>From the player's steps, 0 to 10, to the player's scale, on which 1 is as recorded.</summary>
    public static float NormalizeVolumeValue(float step) => step * volumeCoefficient;
}

/// <summary>Which of the mixer's categories each of the player's three volumes moves.</summary>
public interface ISoundCategoryConfig
{
    int[] bgmCategory { get; }
    int[] seCategory { get; }
    int[] voiceCategory { get; }
}

public class SoundCategoryConfig : ISoundCategoryConfig
{
    public int[] bgmCategory => [0];
    public int[] seCategory => [2, 4, 5, 6, 7, 8];
    public int[] voiceCategory => [1, 3];
}
