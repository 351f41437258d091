/*
 * Lists the numbers of the lines that members speak when a screen opens, a battle starts or a
 * favorite is chosen. A number isn't unique to one occasion: 97 and 106 each stand under two
 * names, so don't look up an occasion by its number.
 */
namespace Duzoru.Config;

/// <summary>What members say, by the number that a line has with every one of them.</summary>
public static class CommonVoiceConfig
{
    public const int CardMenuTransition = 98;
    public const int DeckTopTransition = 99;
    public const int CardMergeTransition = 100;
    public const int EvolutionTransition = 101;
    public const int LimitBreakTransition = 102;
    public const int CardSaleTransition = 103;
    public const int MemberTransition = 106;
    public const int FriendTransition = 111;
    public const int RankingTransition = 63;
    public const int QuestTopTransition = 95;
    public const int QuestBattleStart = 94;
    public const int QuestJoinTransition = 97;
    public const int QuestJoinBattleStart = 68;
    public const int GachaResultTransition = 106;
    public const int MenuTransition = 12;
    public const int BbsTransition = 97;

    /// <summary>One of these at random.</summary>
    public static readonly int[] ChangeFavoriteConfirm = [5, 15];
    /// <summary>
    /// 100, 97 and 63 are also fixed lines above. The array itself is shared and can be written to,
    /// so only read from it.
    /// </summary>
    public static readonly int[] FavoriteMemberTransition = [41, 4, 100, 97, 113, 115, 116, 20, 93, 63, 66, 67];
}
