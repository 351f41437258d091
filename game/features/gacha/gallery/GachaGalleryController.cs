/*
 * Builds a menu with one button for each sample draw; a tap opens the animation scene with that
 * sample. Begin waits for the common scene and asks for the top info, whose content is ignored:
 * its arrival lets AddButtons run. Card and Thing make the records, Draw wraps them as the
 * animation's data, and Add makes the button. Each sample is built once, so every tap on a button
 * passes the same object.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.Gacha;
using Duzoru.Model.Card;
using Duzoru.Net.Http.Gacha;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Gacha;

/// <summary>Starts each kind of the draw's animation with a made-up result. Nothing is paid, and nothing given.</summary>
public sealed class GachaGalleryController : BaseController
{
    // the results need an offer that is really there
    const int OfferOfOne = 21, OfferOfTen = 22;

    [Authored] Node buttons = null!, button = null!;

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        GachaApi.GetGachaTopInfo(_ => AddButtons(), OnShowErrorPopup);
    }

    void AddButtons()
    {
        Add("Single", "1枚", Draw(Card(2150)));
        Add("CutIn", "カットイン", Draw(Card(3130)));
        Add("ChanceUp", "チャンスアップ", Draw(Card(4260, isChanceUp: true)));
        Add("Rare", "★5のオープニング", Draw(Card(4220)));
        Add("Ten", "10枚", Draw(Card(1010), Card(3280, isChanceUp: true), Card(1031), Card(4120), Card(2040), Card(3190), Card(2090),
            Card(4020, isChanceUp: true), Card(2250), Card(2170)));
        Add("Item", "アイテム", Draw(Thing(ObjectType.Item, 12, rarity: 4, 1)) with { isGuildBoxGacha = true });
        Add("Gold", "ゴールド", Draw(Thing(ObjectType.Money, 0, rarity: 2, 10_000)) with { isGuildBoxGacha = true });
        Add("BoxCard", "ボックスのカード", Draw(Card(4160)) with { isGuildBoxGacha = true });

        var birthday = Draw(Card(2150));
        // An ordinary single draw with a celebration half way: count 42 is 12 of the 30 steps from
        // 30 to 60, and level 3 is one below the top.
        birthday.gachaExecRes!.gachaBirthdayData = new()
        {
            qiraMemberMstId = 15, count = 42, minCount = 30, maxCount = 60, level = 3, maxLevel = 4,
            resourceName = "gacha_stand_3", assetBundleName = "gachabirthday",
            qiraMemberResourceName = "member_15_laugh", qiraMemberAssetBundleName = "gachabirthday015",
        };
        Add("Birthday", "お誕生日", birthday);
    }

    void Add(string name, string label, GachaAnimationController.InitialData draw)
    {
        var copy = button.Copy(buttons);
        copy.Name = name;
        // Switched on by hand, so the template itself may be hidden.
        copy.Active = true;
        copy.Find("Label")!.Get<Text>()!.Content = label;
        copy.Get<Button>()!.OnClick.Add(() =>
            GoTo(SceneType.GachaAnimation, draw));
    }

    /// <summary>
    /// Needs at least one record, since Max throws on an empty array. One record takes the offer of
    /// one, any other number the offer of ten.
    /// </summary>
    static GachaAnimationController.InitialData Draw(params GachaDetailLogRecord[] objects) => new(new()
    {
        gachaMstId = objects.Length == 1 ? OfferOfOne : OfferOfTen,
        ownCardNum = 60,
        maxCardNum = 100,
        gachaDetailLog = objects,
        expectedType = objects.Max(static one => one.objectExpectedType),
    }, 0);

    static GachaDetailLogRecord Card(int cardMstId, bool isChanceUp = false)
    {
        // The rarity is read from the card's master row, so an id without a row throws here.
        var card = Thing(ObjectType.Card, cardMstId, CardMstModelRepository.Instance.GetByCardMstId(cardMstId)!.Rarity, 1);
        if (isChanceUp)
        {
            // Overrides what Thing worked out: a card of rarity 4 had expected type 2 and now has
            // 1, with a rarity of 3 before the change.
            card.isChanceUp = 1;
            card.beforeObjectRarity = 3;
            card.objectExpectedType = 1;
        }
        return card;
    }

    /// <summary>
    /// Rarity 5 gives expected type 3, rarity 4 gives 2, and 3 or less gives 1. Only a remainder of
    /// 1 reads as new later: 3130 leaves 1 and is new, 2150 leaves 2 and is not.
    /// </summary>
    static GachaDetailLogRecord Thing(ObjectType type, int id, int rarity, int number) => new()
    {
        objectType = (int)type,
        objectId = id,
        objectRarity = rarity,
        objectNum = number,
        objectExpectedType = Math.Max(rarity - 2, 1),
        isNew = id % 3,
    };
}
