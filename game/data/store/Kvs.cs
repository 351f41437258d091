using Engine;
using LumoCommon.Util;
using Zephan;

namespace LumoCommon.Core.Local;

/// <summary>One settings object of each type, kept between runs under the type's full name.</summary>
public sealed class Kvs : ZephanSingleton<Kvs>
{
    static Preferences Preferences => World.Current.Preferences;

    public void SetData(object? obj)
    {
        if (obj == null) throw new NullReferenceException("オブジェクトがないよ。");
        if (obj is not StoredValueBase) throw new InvalidCastException($"{obj.GetType().FullName}はPrefBaseを継承していません");
        Preferences.Set(obj.GetType().FullName!, SerializeUtil.SerializeObject(obj));
    }

    /// <returns>Nothing when none was stored, or one that can't be read any more.</returns>
    public T? GetDataSync<T>() where T : StoredValueBase
    {
        var text = Preferences.GetText(typeof(T).FullName!);
        if (text == "") return null;
        try
        {
            return SerializeUtil.DeserializeObject<T>(text);
        }
        catch (Exception exception) when (exception is FormatException or InvalidCastException)
        {
            Log.Warning($"The stored {typeof(T).Name} is damaged: {exception.Message}");
            return null;
        }
    }

    public void Delete<T>() where T : StoredValueBase => Delete(typeof(T));

    public void Delete(Type type) => Preferences.Set(type.FullName!, "");

    /// <summary>Stores every settings object in a server's answer.</summary>
    public void SetDataRecursive(object? obj)
    {
        foreach (var found in StoredParts.Of<StoredValueBase>(obj))
            foreach (var value in found as Array ?? new[] { found })
                if (value != null) SetData(value);
    }
}
