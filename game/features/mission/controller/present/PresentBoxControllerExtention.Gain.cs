/*
 * Receives presents from the box and tells the player what arrived. Gain sets the expired ones
 * aside and sends the other ids; OnGained then shows the names, adds a notice if something stayed
 * behind, and redraws the box from the rows in the answer. When the server finds the request too
 * early, OnGainError has GainByWait pause and call Gain again with the same list, and this repeats
 * for as long as that error comes back. Other errors are shown in a popup.
 */
using System.Collections;
using Duzoru.Data.PresentBox;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.PresentBox;
using Duzoru.Net.Common;
using Duzoru.Net.Http.PresentBox;
using Duzoru.View.Common;
using Duzoru.View.PresentBox;
using Engine;
using Zephan.Http;

namespace Duzoru.ControllerExtension.PresentBox;

public sealed partial class PresentBoxControllerExtention
{
    /// <summary>
    /// num is a long because it holds the sum over all presents of one name.
    /// </summary>
    public sealed record GainItemData(string name, long num);

    public const string MoneyName = Reward.MoneyName, CoinName = Reward.CoinName;
    public const string MemberCardName = "メンバーカード", MergMaterialCardName = "強化素材カード", SellMaterialCardName = "売却素材カード";

    const int ShortTimeErrorCode = NetErrorCode.CANNOT_COMMAND_IN_A_SHORT_TIME;
    /// <summary>
    /// In seconds, between a request that came too early and the next try.
    /// </summary>
    const float GainPresentWaitTime = 1;

    const string AllExpired = "受け取り期限が過ぎたため、\nプレゼントを受け取れませんでした";
    const string NothingFits = "所持数上限のため、\nプレゼントを受け取れませんでした";
    const string SomeExpired = "※期限が過ぎた為、受け取れないアイテムがありました";
    const string SomeDidNotFit = "※所持上限の為、受け取れないアイテムがありました";

    static readonly Popup<PresentBoxGainPopupView.InitData> GainPopup = new("PresentBoxGainPopup");

    public void OnReceive(List<PresentBoxDataModel> presentBoxDataModelList, bool isWhole) => Gain(presentBoxDataModelList, isWhole);

    public void Gain(List<PresentBoxDataModel> presentBoxDataModelList, bool isWhole)
    {
        EventMask.Instance?.Show(MaskType.Scene);
        SetWholeButton(false);
        // Judged here, before the request. The expired ones stay in the list that is handed on, so
        // OnGained needs them separately to leave them out of the names.
        var expired = presentBoxDataModelList.FindAll(static present => present.IsExpired);
        int[] ids = [.. presentBoxDataModelList.Except(expired).Select(static present => present.PresentDataId)];
        // Only when every present has expired is there nothing to ask the server. With five
        // presents, two of them expired, three ids are sent and asked is 3.
        if (ids.Length == 0 && expired.Count > 0)
        {
            controller.OnShowOkPopup(AllExpired, null, null);
            SetWholeButton(true);
            return;
        }
        PresentBoxApi.GainPresent(ids, answer => OnGained(answer, presentBoxDataModelList, expired, ids.Length),
            errors => OnGainError(errors, presentBoxDataModelList, isWhole));
    }

    public void OnGainError(IEnumerable<NubboResError> errList, List<PresentBoxDataModel> presentBoxDataModelList, bool isWhole)
    {
        if (!this.IsAlive()) return;
        // Only the first error decides; an empty list doesn't match and goes to the error popup.
        if (errList.FirstOrDefault() is { code: ShortTimeErrorCode } tooSoon)
        {
            Log.Warning(tooSoon.reason ?? "");
            Run(GainByWait(presentBoxDataModelList, isWhole, GainPresentWaitTime));
        }
        else controller.OnShowErrorPopup(errList, LoadPresentBox, null);
    }

    public IEnumerator GainByWait(List<PresentBoxDataModel> presentBoxDataModelList, bool isWhole, float waitTime)
    {
        yield return Busy.While(Wait.Seconds(waitTime));
        // Starts from the full list again, so a present that expired during the wait is now sorted
        // out.
        Gain(presentBoxDataModelList, isWhole);
    }

    /// <summary>One line for all that have the same name, in the order in which they came.</summary>
    public static List<string> CreateGainItemNameList(List<PresentBoxDataModel> presentBoxDataModelList,
        IEnumerable<PresentBoxDataRecord> notGainedPresentRecords, List<PresentBoxDataModel> truncatedPresentModelList) =>
    [
        .. from present in presentBoxDataModelList.Except(truncatedPresentModelList)
           where !notGainedPresentRecords.Any(waiting => waiting.presentDataId == present.PresentDataId)
           group (long)present.Num by GetGainPopupItemName(present.ObjectType, present.ObjectId) into same
           let line = new GainItemData(same.Key, same.Sum())
           select "{0} ×{1:#,0}".Filled(line.name, line.num), ];

    /// <summary>Cards are only told by their sort.</summary>
    public static string GetGainPopupItemName(int objectType, int objectId) => new Reward(objectType, objectId) switch
    {
        { Type: Config.ObjectType.Pickup } or { Card.QiraMemberMstId: not 0 } => MemberCardName,
        { Card: { } card } => card.CardType == CardType.SellMaterial ? SellMaterialCardName : MergMaterialCardName,
        var other => other.Name,
    };

    void OnGained(PresentBoxApi.GainPresentRes answer, List<PresentBoxDataModel> presents, List<PresentBoxDataModel> expired, int asked)
    {
        if (!this.IsAlive()) return;
        EventMask.Instance?.Hide(MaskType.Scene);
        if (answer.gainCount <= 0) controller.OnShowOkPopup(NothingFits, null, null);
        else
        {
            // Expiry comes before the limit, and only one notice is shown. With 2 expired, 3 asked
            // and 2 gained it is SomeExpired; with none expired, 5 asked and 4 gained it is
            // SomeDidNotFit.
            var notice = expired.Count > 0 ? SomeExpired : answer.gainCount < asked ? SomeDidNotFit : "";
            // The rows in the answer count as not gained, and their names are left out; null means
            // that none were left.
            controller.Open(GainPopup, new(CreateGainItemNameList(presents, answer.presentDataList ?? [], expired), notice, null));
        }
        // The same rows become the new content of the box, also when nothing was gained.
        GetPresentData(answer.presentDataList, answer.presentNum);
    }

    void SetWholeButton(bool isInteractable)
    {
        // The box may have been closed in the meantime, or never opened.
        if (presentBoxView.IsAlive()) presentBoxView.SetInteractableWholeReceivePopupButton(isInteractable);
    }
}
