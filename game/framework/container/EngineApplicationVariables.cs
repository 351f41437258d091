using Engine;

namespace Zephan;

public static class EngineEditorApplicationVariables
{
    /// <summary>While this is off, singletons answer with nothing instead of coming into being.</summary>
    public static ref bool isPlaying => ref RunningGame.Keeps(static () => true);

    public static void Initialize() { }
}

/// <summary>What the application is called and where it keeps its files, noted when first asked for.</summary>
public static class EngineApplicationVariables
{
    public const string bundleIdentifier = "jp.kodama.stage";
    public static readonly string cloudProjectId = "";
    public static readonly string companyName = "Kodama";
    public static readonly string productName = "こだまステージ";
    public static readonly string version = "1.0.0";
    public static readonly string platform = "Android";
    public static readonly string systemLanguage = "Japanese";
    public static readonly string engineVersion = typeof(World).Assembly.GetName().Version!.ToString();

    public static string dataPath => AppContext.BaseDirectory;
    /// <summary>What came with the game. Beside the program, unless it says otherwise.</summary>
    public static ref string streamingAssetsPath => ref RunningGame.Keeps(static () => Path.Combine(AppContext.BaseDirectory, "content"));
    public static string persistentDataPath => World.Current.Device.DataFolder;
    public static string temporaryCachePath => World.Current.Device.CacheFolder;

    public static void Initialize() { }
}
