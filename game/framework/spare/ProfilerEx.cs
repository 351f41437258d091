namespace LumoCommon.Core.Common;

/// <summary>Marks where a stretch worth measuring begins and ends. The marks cost nothing: the measuring is done in bench/.</summary>
public static class ProfilerEx
{
    public static void BeginSample() { }
    public static void EndSample() { }
}
