using Duzoru.Config.QuestBattle;
using Duzoru.Model.QuestBattle;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Plays a cue of the quest battle by its name: <c>BattleSounds.Play(sounds => sounds.SeWarp)</c>.</summary>
public static class BattleSounds
{
    public static IQuestBattleSoundConfig Config => DefaultContainer.Resolve<IQuestBattleSoundConfig>();

    /// <summary>Nothing for a stage that names none.</summary>
    public static SoundPlayData? StageMusic =>
        QuestBattleDataManager.Instance.QuestBattle is { cueSheetName: [_, ..] sheet, cueName: [_, ..] cue } ? new(sheet, cue) : null;

    public static void Play(Func<IQuestBattleSoundConfig, SoundPlayData?> cue) => Play(cue(Config));

    public static void Play(SoundPlayData? cue)
    {
        if (cue != null) SoundManager.Instance?.Play(cue);
    }

    /// <summary>For a voice, whose sheet and cue are patterns for the number of the member who speaks.</summary>
    public static void Say(SoundPlayData voice, int qiraMemberMstId)
    {
        var sheet = voice.cueSheetName!.Filled(qiraMemberMstId);
        SoundManager.Instance?.LoadCueSheet(sheet, isStreamingFiles: false);
        Play(new SoundPlayData(sheet, voice.cueName!.Filled(qiraMemberMstId)));
    }
}
