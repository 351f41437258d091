namespace Zephan;

/// <summary>A plain object that exists once in a running game and is made on first use.</summary>
public abstract class ZephanSingleton<T> where T : class, new()
{
    static ref T? instance => ref RunningGame.Keeps<T?>();

    public static T Instance => GetInstance()!;

    public static T? GetInstance() => instance ??= EngineEditorApplicationVariables.isPlaying ? new T() : null;
}
