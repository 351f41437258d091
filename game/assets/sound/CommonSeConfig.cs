/*
 * Says which cue of the sheet login/se_common belongs to a button, popup or animation.
 * SoundEventTrigger asks GetSoundPlayData with its type, while other code reads a named property.
 * Both end in Cue, which builds the names.
 */
using LumoCommon.Manager.Sound;

namespace LumoCommon.Config;

/// <summary>What a button or popup sounds like.</summary>
public enum CommonSeType
{
    /// <summary>
    /// The first value is 0, so a SoundEventTrigger whose Type was left out makes this sound. Keep
    /// it first.
    /// </summary>
    SeButtonClick,
    SeButtonOkClick,
    SeButtonYesClick,
    SePopupTurnOn,
    SeButtonBackClick,
    SeButtonCancelClick,
    SeButtonNoClick,
    SeButtonCloseClick,
}

public interface ICommonSeConfig
{
    /// <summary>The same object for every call with one type.</summary>
    SoundPlayData? GetSoundPlayData(CommonSeType type);

    /// <summary>
    /// These bodies belong to the interface, so they are reached through ICommonSeConfig and not
    /// through a variable of the class. Each read makes a new object.
    /// </summary>
    SoundPlayData SeCardMergeAnimation => CommonSeDefaultConfig.Cue(19);
    SoundPlayData CardMergeStartAnimaition => CommonSeDefaultConfig.Cue(21);
    SoundPlayData SeLimitBreakAnimation => CommonSeDefaultConfig.Cue(19);
    SoundPlayData SeEvolutionAnimation => CommonSeDefaultConfig.Cue(22);
    SoundPlayData SeEvolutionFirstHalf => CommonSeDefaultConfig.Cue(22);
    SoundPlayData SeEvolutionSecongHalf => CommonSeDefaultConfig.Cue(45);
    SoundPlayData SeEvolutionHighRarity => CommonSeDefaultConfig.Cue(44);
    SoundPlayData SeRelationshipUp => CommonSeDefaultConfig.Cue(46);
    SoundPlayData SeIntimacyUp => CommonSeDefaultConfig.Cue(47);
    SoundPlayData SeCardLevelUp => CommonSeDefaultConfig.Cue(20);
    SoundPlayData SeFrick => CommonSeDefaultConfig.Cue(6);
    SoundPlayData SeTutorialAnimation => CommonSeDefaultConfig.Cue(26);
    SoundPlayData SeLevelGuageUp => CommonSeDefaultConfig.Cue(28);
    SoundPlayData SeSkillLevelUp => CommonSeDefaultConfig.Cue(29);
}

public class CommonSeDefaultConfig : ICommonSeConfig
{
    /// <summary>
    /// Filled once, which is how one type gets the same object at each call.
    /// </summary>
    static readonly Dictionary<CommonSeType, SoundPlayData> sounds = new()
    {
        [CommonSeType.SeButtonClick] = Cue(3),
        [CommonSeType.SeButtonOkClick] = Cue(4),
        [CommonSeType.SeButtonYesClick] = Cue(4),
        [CommonSeType.SePopupTurnOn] = Cue(3),
        [CommonSeType.SeButtonBackClick] = Cue(5),
        [CommonSeType.SeButtonCancelClick] = Cue(5),
        [CommonSeType.SeButtonNoClick] = Cue(5),
        [CommonSeType.SeButtonCloseClick] = Cue(5),
    };

    /// <summary>
    /// A type without an entry gives null, which SoundManager.Play passes over in silence.
    /// </summary>
    public SoundPlayData? GetSoundPlayData(CommonSeType type) => sounds.GetValueOrDefault(type);

    /// <summary>
    /// The number is padded to three digits: 3 becomes se_common_003.
    /// </summary>
    internal static SoundPlayData Cue(int number) => new("login/se_common", $"se_common_{number:D3}");
}
