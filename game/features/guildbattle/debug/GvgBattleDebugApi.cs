/*
 * Sends the debug requests of the battle, each a POST to its own path. The public methods only
 * choose the path and the mask setting; both private Post overloads end in FeatureApi.Post. No
 * success callback is passed, so a caller learns nothing from here about the outcome, and errors
 * go to the current controller.
 */
using Duzoru.Controller.Common;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.GvgBattle;

/// <summary>Calls that bend a running battle. Only a server started for developers answers them; the ticks show what they did.</summary>
public static class GvgBattleDebugApi
{
    public const string artResetDebugUrl = "/api/gvg/debug_reset_all_art";
    /// <summary>
    /// The two sides' paths aren't built alike: this one strikes the enemy, while the player's own
    /// side has debug_own_goal.
    /// </summary>
    public const string enemyAllDeadDamageUrl = "/api/gvg/debug_all_dead_damage";
    public const string ownAllDeadDamageUrl = "/api/gvg/debug_own_goal";
    public const string ownAllReviveUrl = "/api/gvg/debug_recover_all";
    public const string ownSpRecoverUrl = "/api/gvg/debug_recover_sp";
    /// <summary>
    /// Only the base of the address: TargetUserDead appends the id, so that user 42 gives
    /// ?targetUserId=42 at its end.
    /// </summary>
    public const string targetUserDeadUrl = "/api/gvg/debug_target_user_dead";
    public const string shorteningSiegeTimeUrl = "/api/gvg/debug_shortening_siege_time";

    public static void ArtRecordReset() => Post(artResetDebugUrl);
    public static void EnemyAllDeadDamage() => Post(enemyAllDeadDamageUrl);
    public static void OwnAllDeadDamage() => Post(ownAllDeadDamageUrl);
    public static void OwnAllRevive() => Post(ownAllReviveUrl);
    public static void ownSpRecover() => Post(ownSpRecoverUrl);
    /// <summary>
    /// The one call here that asks to go without the mask.
    /// </summary>
    public static void ShorteningSiegeTime() => Post(shorteningSiegeTimeUrl, isWithoutMask: true);

    /// <summary>The id travels in the query; the record's stays 0.</summary>
    public static void TargetUserDead(int userId) => Post<GvgBattleDebugTargetUserDeadReq, GvgBattleDebugTargetUserDeadRes>(
        FormattableString.Invariant($"{targetUserDeadUrl}?targetUserId={userId}"), isWithoutMask: false);

    /// <summary>
    /// For calls that carry nothing: the path alone says what is to happen.
    /// </summary>
    static void Post(string url, bool isWithoutMask = false) => Post<GvgBattleDebugEmptyReq, GvgBattleDebugEmptyRes>(url, isWithoutMask);

    /// <summary>
    /// The request is made with new(), so its fields keep their defaults and any value has to
    /// travel in the url. Errors go to whichever controller is current when they arrive; with none,
    /// they are dropped.
    /// </summary>
    static void Post<Req, Res>(string url, bool isWithoutMask) where Req : class, new() where Res : class, new() =>
        FeatureApi.Post<Req, Res>(url, new(), null, errors => BaseController.Instance?.OnShowErrorPopup(errors), null, isWithoutMask);
}

public sealed class GvgBattleDebugEmptyReq : AppReqBase;
public sealed class GvgBattleDebugEmptyRes : AppResBase;
public sealed class GvgBattleDebugTargetUserDeadRes : AppResBase;

public sealed class GvgBattleDebugTargetUserDeadReq : AppReqBase
{
    public int targetUserId { get; set; }
}
