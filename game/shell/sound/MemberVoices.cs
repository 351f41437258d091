using LumoCommon.Manager.Sound;

namespace Duzoru.View.Common;

/// <summary>
/// What members say, by their ids and the numbers that a line has with every one of them. Who has no voice on this machine stays silent.
/// </summary>
static class MemberVoices
{
    public const string voiceCueSheetNameFormat = "login/voice_common_{0:D3}", voiceCueNameFormat = "voice_common_{0:D3}_{1:D3}";

    public static void Load(int qiraMemberMstId)
    {
        var sheet = SheetOf(qiraMemberMstId);
        if (SoundManager.Instance is { IsReady: true } sounds && sounds.IsAcbFileExist(sheet))
            sounds.LoadCueSheet(sheet, isStreamingFiles: false);
    }

    public static bool Has(int qiraMemberMstId, int voice) =>
        SoundManager.Instance?.IsExist(SheetOf(qiraMemberMstId), CueOf(qiraMemberMstId, voice)) == true;

    public static void Play(int qiraMemberMstId, int voice)
    {
        if (Has(qiraMemberMstId, voice)) SoundManager.Instance!.Play(SheetOf(qiraMemberMstId), CueOf(qiraMemberMstId, voice));
    }

    public static void StopAll() => SoundManager.Instance?.StopVoiceAll();

    public static string SheetOf(int qiraMemberMstId) => voiceCueSheetNameFormat.Filled(qiraMemberMstId);
    public static string CueOf(int qiraMemberMstId, int voice) => voiceCueNameFormat.Filled(qiraMemberMstId, voice);
}
