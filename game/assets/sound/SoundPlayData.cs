namespace LumoCommon.Manager.Sound;

/// <summary>Names a sound: a cue and the sheet that it lies in.</summary>
public sealed class SoundPlayData
{
    public string? cueSheetName;
    public string? cueName;

    public SoundPlayData() { }
    public SoundPlayData(string cueSheetName, string cueName) => (this.cueSheetName, this.cueName) = (cueSheetName, cueName);
}
