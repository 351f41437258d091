/*
 * Puts figures and their status bars on the stand points that fit the siege mode.
 * SetupMemberPosition is the way in for a change of mode: it shows or hides the enemies first and
 * then places the rows. Spots are found in two ways: GetStandPosition goes by the model's rank and
 * falls back to the origin, while SpotOf goes by the figure's own number and gives null, which
 * leaves her where she is. StandMapNumber, which a figure's Home reads, is kept apart from her
 * position, so most moves here don't change it.
 */
using System.Numerics;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Character;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Manager.GvgBattle.CharacterPositionMap;
using static Duzoru.Model.GvgBattle.GvgBattleNow;
using static Duzoru.View.GvgBattle.GvgCharactorPositionManager;

namespace Duzoru.Manager.GvgBattle;

// Who stands where in which mode.
public sealed partial class GvgBattlePlayManager
{
    /// <summary>The origin if the map has no such point.</summary>
    public Vector3 GetStandPosition(CharacterPositionMap standType, GvgBattleGuildMemberModel member)
    {
        // A player in the back row has a spot of her own on every map but NormalOurFront, where
        // she is placed by rank like the others.
        var isPlayerBehind = standType != NormalOurFront && member.IsOwn() && !member.IsFront();
        return FindSpot(standType, isPlayerBehind ? PlayerSpot : Spot(member.MemberRank))?.WorldPosition ?? Vector3.Zero;
    }

    /// <summary>A siege leaves everybody where she is.</summary>
    public void SetupMemberPosition(GvgBattleSiegeMode mode)
    {
        if (mode is GvgBattleSiegeMode.Field or GvgBattleSiegeMode.TransitionNormal)
        {
            // Enemies are shown before they are placed. CharacterPositionReset then moves figures
            // without their bars, and the two front resets place the front rows again, this time
            // with bars.
            EnemyViewChange(true);
            CharacterPositionReset();
            gvgSiegeEnemyManager?.Pause();
            FrontPositionReset(GvgBattleSiegeMode.Field, isAnimation: false);
            FrontPositionResetForRhs(GvgBattleSiegeMode.Field, isAnimation: false);
        }
        else if (IsRoom(mode))
        {
            EnemyViewChange(false);
            // Both room modes pass Recovery, since FrontPositionReset would take any other value
            // for the field. The player is placed here even from the back row, and
            // BackPositionReset leaves her out.
            FrontPositionReset(GvgBattleSiegeMode.Recovery, isAnimation: false);
            BackPositionReset(GvgBattleSiegeMode.Recovery, isAnimation: false);
        }
    }

    /// <summary>Everybody to her place in the field, at once. The bars stay where they are.</summary>
    public void CharacterPositionReset()
    {
        foreach (var figure in Figures.Where(static figure => figure.MemberRank <= ViewMemberCount))
        {
            var map = FieldMap(figure.IsOurSide);
            // Only the player's guild gets its map here; enemies keep the one they had.
            if (figure.IsOurSide) figure.StandMapNumber = map;
            if (SpotOf(figure, map) is { } spot) figure.MovePositionCharacter(figure.Node, spot, isAnimation: false);
        }
    }

    /// <summary>The front row of the player's guild, and the player wherever she stands.</summary>
    public void FrontPositionReset(GvgBattleSiegeMode mode, bool isAnimation)
    {
        var map = mode == GvgBattleSiegeMode.Recovery ? Recovery : FieldMap(isOurSide: true);
        foreach (var figure in Side(isOurs: true).Where(static figure => figure.IsOwn || figure.StandPositionNumber <= FrontMemberNum))
            if (SpotOf(figure, map) is { } spot) Place(figure, spot, isAnimation);
    }

    public void FrontPositionResetForRhs(GvgBattleSiegeMode newType, bool isAnimation) =>
        PlaceByRank(static member => member.IsRhs() && member.MemberRank <= FrontMemberNum, NormalEnemyFront, isAnimation);

    /// <summary>The recovery room has no place for the back row: it waits outside, on its terrace.</summary>
    public void BackPositionReset(GvgBattleSiegeMode mode, bool isAnimation) => PlaceByRank(
        static member => member.IsLhs() && member.MemberRank > FrontMemberNum && !member.IsOwn(),
        mode == GvgBattleSiegeMode.Recovery ? NormalOurBack : FieldMap(isOurSide: true), isAnimation);

    /// <summary>Gives everybody her map of the field back. Nobody moves by that.</summary>
    public void ResetCharacterPosition()
    {
        foreach (var figure in Figures) figure.StandMapNumber = FieldMap(figure.IsOurSide);
    }

    public void SetCharacterPositionRecovery()
    {
        foreach (var figure in Figures) figure.StandMapNumber = Recovery;
    }

    public void EnemyViewChange(bool flag)
    {
        foreach (var figure in Side(isOurs: false))
        {
            // Does nothing if she is already shown or hidden as asked, yet her bar is brought up
            // to date below in either case.
            figure.SetActiveCharacterObject(flag);
            var bar = Bar(figure.UserId);
            bar?.Node.Active = flag;
            if (flag)
            {
                bar?.ReInit();
                if (Members.FindByUserId(figure.UserId) is { } member) ApplyDeadConditionSingle(member);
            }
            else
            {
                bar?.StatusUpdateNow();
                // Waiting acts and HP changes are thrown away with the hiding, so that they don't
                // play when she comes back.
                figure.ResetActionQueue();
                bar?.ResetVariationDataEntry();
            }
        }
    }

    /// <summary>
    /// Moves the bar and drops its recorded HP changes. Place calls it right after starting the
    /// move, so the bar is given the destination at once, even when the figure takes half a second
    /// to walk there.
    /// </summary>
    public void StatusPartsPositionChange(int userId, Vector3 position)
    {
        if (Bar(userId) is not { } bar) return;
        bar.UpdatePosition(position);
        bar.ClearHpVariationData();
    }

    static bool IsRoom(GvgBattleSiegeMode mode) => mode is GvgBattleSiegeMode.Recovery or GvgBattleSiegeMode.TransitionDefensive;

    /// <summary>The player's whole guild follows her row: when she is behind, the front row makes room for her to be seen.</summary>
    static CharacterPositionMap FieldMap(bool isOurSide) =>
        !isOurSide ? NormalEnemyFront : OwnMember.IsFront() ? NormalOurFront : NormalOurBack;

    /// <summary>
    /// Null if the map has no such point. The player is sent to PlayerSpot whenever she is in the
    /// back row, whatever the map.
    /// </summary>
    static Vector3? SpotOf(GvgCharacterActionView figure, CharacterPositionMap map) =>
        FindSpot(map, figure.IsOwn && !OwnMember.IsFront() ? PlayerSpot : Spot(figure.StandPositionNumber))?.WorldPosition;

    /// <summary>
    /// The row and side are asked of the model as it is now, not of the figure's copy, and figures
    /// without a member are passed over.
    /// </summary>
    void PlaceByRank(Func<GvgBattleGuildMemberModel, bool> isMeant, CharacterPositionMap map, bool isAnimation)
    {
        foreach (var figure in Figures)
        {
            if (Members.FindByUserId(figure.UserId) is { } member && isMeant(member))
                Place(figure, GetStandPosition(map, member), isAnimation);
        }
    }

    void Place(GvgCharacterActionView figure, Vector3 spot, bool isAnimation)
    {
        figure.MovePositionCharacter(figure.Node, spot, isAnimation);
        StatusPartsPositionChange(figure.UserId, spot);
    }
}
