using LumoCommon.Manager.Sound;

namespace Duzoru.View.Common;

/// <summary>What members say, by their ids and the numbers that a line has with every one of them. Who has no voice on this machine stays silent.</summary>
static class MemberVoices
{
    public static void Load(int qiraMemberMstId)
    {
        var sheet = SheetOf(qiraMemberMstId);
        if (SoundManager.Instance is { } sounds && sounds.IsAcbFileExist(sheet)) sounds.LoadCueSheet(sheet, isStreamingFiles: false);
    }

    public static void Play(int qiraMemberMstId, int voice)
    {
        var (sheet, cue) = (SheetOf(qiraMemberMstId), $"voice_common_{qiraMemberMstId:D3}_{voice:D3}");
        if (SoundManager.Instance is { } sounds && sounds.IsExist(sheet, cue)) sounds.Play(sheet, cue);
    }

    public static void StopAll() => SoundManager.Instance?.StopVoiceAll();

    static string SheetOf(int qiraMemberMstId) => $"login/voice_common_{qiraMemberMstId:D3}";
}
