/*
 * Keeps track of which first explanations a player has seen. The model wraps one stored row of
 * flags, and IsFinish turns a type into the matching flag. The repository reads that row from the
 * local database and asks the server when there is none. MiniTutorialManager asks through it
 * before it explains a screen.
 */
using System.Collections;
using Duzoru.Data.Tutorial;
using Duzoru.Net.Http.Tutorial;
using LumoCommon.Core.Local;
using Zephan;
using static Duzoru.Manager.Tutorial.MiniTutorialManager;

namespace Duzoru.Model.Tutorial;

/// <summary>Which first explanations the player has seen.</summary>
public sealed class MiniTutorialDataModel(UserMiniTutorialDataRecord record)
{
    /// <summary>
    /// The number in each field equals the type's value in MiniTutorialType: Gvg = 1 reads t01,
    /// DeckChange = 17 reads t17. A new type needs a property here and an arm in IsFinish, or it
    /// falls to the last arm, counts as seen and is never explained.
    /// </summary>
    public bool IsGvg => record.t01;
    public bool IsGuild => record.t02;
    public bool IsJob => record.t03;
    public bool IsDeck => record.t04;
    public bool IsCardMerge => record.t05;
    public bool IsCardLimitBreak => record.t06;
    public bool IsCardEvolution => record.t07;
    public bool IsQuestJoinBattle => record.t08;
    public bool IsProfile => record.t09;
    public bool IsCostume => record.t10;
    public bool IsCardSell => record.t11;
    public bool IsLovePoint => record.t12;
    public bool IsGvgMovie => record.t13;
    public bool IsOrvend => record.t14;
    public bool IsPublicity => record.t15;
    public bool IsSubDeck => record.t16;
    public bool IsDeckChange => record.t17;

    /// <summary>What doesn't exist needs no explanation.</summary>
    public bool IsFinish(MiniTutorialType type) => type switch
    {
        MiniTutorialType.Gvg => IsGvg,
        MiniTutorialType.Guild => IsGuild,
        MiniTutorialType.Job => IsJob,
        MiniTutorialType.Deck => IsDeck,
        MiniTutorialType.CardMerge => IsCardMerge,
        MiniTutorialType.CardLimitBreak => IsCardLimitBreak,
        MiniTutorialType.CardEvolution => IsCardEvolution,
        MiniTutorialType.QuestJoinBattle => IsQuestJoinBattle,
        MiniTutorialType.Profile => IsProfile,
        MiniTutorialType.Costume => IsCostume,
        MiniTutorialType.CardSell => IsCardSell,
        MiniTutorialType.LovePoint => IsLovePoint,
        MiniTutorialType.GvgMovie => IsGvgMovie,
        MiniTutorialType.Orvend => IsOrvend,
        MiniTutorialType.Publicity => IsPublicity,
        MiniTutorialType.SubDeck => IsSubDeck,
        MiniTutorialType.DeckChange => IsDeckChange,
        _ => true,
    };
}

public sealed class MiniTutorialDataModelFactory()
    : ModelFactory<MiniTutorialDataModelFactory, UserMiniTutorialDataRecord, MiniTutorialDataModel>(static row => new(row));

public sealed class MiniTutorialDataModelRepository : ZephanSingleton<MiniTutorialDataModelRepository>
{
    /// <summary>
    /// Takes the first stored row; without one there is no model, which is the sign for
    /// GetFromCacheOrDownload to ask the server.
    /// </summary>
    public MiniTutorialDataModel? GetOwn() =>
        MiniTutorialDataModelFactory.Instance.Create(Rdb.Instance.GetDataSync<UserMiniTutorialDataRecord>().FirstOrDefault());

    /// <summary>Asks the server only when nothing is stored. Whoever can't be told hears of the failure.</summary>
    public IEnumerator GetFromCacheOrDownload(Action<MiniTutorialDataModel> callback, Errors? onError)
    {
        var own = GetOwn();
        // The answer itself is ignored and the database is read again, so this counts on the row
        // being stored before the callback runs.
        if (own == null) yield return MiniTutorialApi.GetUserMiniTutorialData(_ => own = GetOwn(), onError);
        // When there is still no row, callback isn't called. The manager relies on this: its
        // result starts as true and stays so, and nothing is explained.
        if (own != null) callback(own);
    }

    /// <summary>
    /// Deletes the player's own flags, not the texts of the explanations. The next question finds
    /// no row and goes to the server.
    /// </summary>
    public void DebugDeleteTipsMstRecord() => Rdb.Instance.DeleteAll<UserMiniTutorialDataRecord>();
}
