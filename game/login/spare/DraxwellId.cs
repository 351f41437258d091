using Engine;

namespace Zephan.GameLib.Login;

/// <summary>The maker's own identifier of this installation.</summary>
public static class DraxwellId
{
    static ref string? known => ref RunningGame.Keeps<string?>();

    public static string TTID => known ??= new DraxwellIdPlugin().GetTTID();
}

/// <summary>Draws the identifier when it is first asked for, and keeps it among the preferences.</summary>
public sealed class DraxwellIdPlugin
{
    public string GetTTID()
    {
        var preferences = World.Current.Preferences;
        var key = DefaultContainer.Resolve<IDraxwellIdConfig>().GetAndroidPreferenceKey();
        if (!preferences.Has(key)) preferences.Set(key, Guid.NewGuid().ToString("N"));
        return preferences.GetText(key)!;
    }
}
