/*
 * Bundles what a bonus popup reads, so that it can be handed over as one object. For
 * LoginBonusPopupData, Of gathers the days and members from the repositories;
 * HelpPackLoginBonusPopupData wraps a pack's record and passes its fields on under the same names.
 */
using Duzoru.Data.MyPage;
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.MyPage;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Engine;

namespace Duzoru.View.MyPage;

/// <param name="currentLoginBonusRewardMstList">All days of this bonus.</param>
/// <param name="assetSprite">Its frame; nothing leaves the template's.</param>
public sealed record LoginBonusPopupData(LoginBonusDataModel currentLoginBonusData, LoginBonusMstModel currentLoginBonusMst,
    List<LoginBonusRewardMstModel> currentLoginBonusRewardMstList, List<QiraMemberMstModel> qiraMemberdMstList, UserModel userModel,
    Sprite? assetSprite)
{
    // read only when asked for: a reward knows its own name and picture
    public List<ItemMstModel> itemMstList => ItemMstModelRepository.Instance.GetAll();
    public List<CardMstModel> cardMstList => CardMstModelRepository.Instance.GetAll();
    public List<CostumeMstModel> costumeMstList => CostumeMstModelRepository.Instance.GetAll();

    /// <summary>
    /// kind has to be the master of bonus, for the days are chosen by bonus's id alone.
    /// </summary>
    public static LoginBonusPopupData Of(LoginBonusDataModel bonus, LoginBonusMstModel kind, UserModel user, Sprite? frame)
    {
        // FindAll sorts nothing, so the days stay in the repository's order. A bonus without
        // rewards gives an empty list, not null.
        var days = LoginBonusRewardMstModelRepository.Instance.GetAll().FindAll(day => day.LoginBonusMstId == bonus.LoginBonusMstId);
        return new(bonus, kind, days, QiraMemberMstModelRepository.Instance.GetAll(), user, frame);
    }
}

public sealed class HelpPackLoginBonusPopupData(HelpPackDataRecord record, List<QiraMemberMstModel> members, UserModel user, Sprite? frame)
{
    public List<QiraMemberMstModel> qiraMemberdMstList => members;
    public UserModel userModel => user;
    public Sprite? assetSprite => frame;
    public int issuingResult => record.issuingResult;
    public string? amenityLabel => record.amenityLabel;
    public DateTime ticketStartDatetime => record.ticketStartDatetime;
    public DateTime ticketEndDatetime => record.ticketEndDatetime;
    public int validDays => record.validDays;
    public int allowNextPurchase => record.allowNextPurchase;
    public int amount => record.amount;
    /// <summary>
    /// Worked out once, when this object is made; amount and its like ask the record on each read.
    /// </summary>
    public string daysLeft { get; } = record.getDaysLeft();
}
