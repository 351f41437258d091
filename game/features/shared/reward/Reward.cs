using System.Collections;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.Util;
using Engine;

namespace Duzoru.Model.Common;

/// <summary>
/// So many of anything that can be won, bought or paid with. A kind or row that the game doesn't know has an empty name and
/// no picture, and breaks nothing.
/// </summary>
public readonly record struct Reward(ObjectType Type, int Id = 0, int Count = 1)
{
    public const string MoneyName = "ゴールド", CoinName = "クリスタル";

    /// <summary>As records carry it.</summary>
    public Reward(int type, int id, int count = 1) : this((ObjectType)type, id, count) { }

    public bool IsItem => Type is ObjectType.Item or ObjectType.RareItem;
    public bool IsCard => Type is ObjectType.Card or ObjectType.RareCard or ObjectType.Pickup;
    public bool IsCrystal => Type is ObjectType.CurrentCoin or ObjectType.FreeCoin;

    public ItemMstModel? Item => IsItem ? ItemMstModelRepository.Instance.GetByItemMstId(Id) : null;
    public JobMstModel? Job => Type == ObjectType.Job ? JobMstModelRepository.Instance.GetByJobMstId(Id) : null;
    public CostumeMstModel? Costume => Type == ObjectType.Costume ? CostumeMstModelRepository.Instance.GetByCostumeId(Id) : null;

    /// <summary>Of a pickup: its series' card of the player's first favourite.</summary>
    public CardMstModel? Card => Type == ObjectType.Pickup ? For(UserModelRepository.Instance.GetOwn()).Card
        : IsCard ? CardMstModelRepository.Instance.GetByCardMstId(Id) : null;

    public string Name =>
        Type == ObjectType.Money ? MoneyName : IsCrystal ? CoinName : Item?.Name ?? Card?.Name ?? Job?.JobName ?? Costume?.Name ?? "";

    /// <summary>"1,200".</summary>
    public string Amount => Count.Grouped();

    /// <summary>"ゴールド×1,200".</summary>
    public string Counted => $"{Name}×{Amount}";

    /// <summary>How much of it the player has, for what can be paid with. Items count once their stock has been fetched.</summary>
    public int Held => this switch
    {
        { Type: ObjectType.Money } => UserModelRepository.Instance.GetOwn()?.Money ?? 0,
        { IsCrystal: true } => UserModelRepository.Instance.GetOwn()?.Coin ?? 0,
        { IsItem: true } => ItemModelRepository.Instance.GetByItemMstId(Id)?.Count ?? 0,
        _ => 0,
    };

    /// <summary>What it would be in the player's hands: a pickup becomes its card, anything else stays what it is.</summary>
    public Reward For(UserModel? player)
    {
        if (Type != ObjectType.Pickup) return this;
        var card = CardMstModelRepository.Instance.GetOnceMstBySeriesMstId(Id, player?.FavoriteQiraMember1 ?? 0);
        return new(ObjectType.Card, card?.CardMstId ?? 0, Count);
    }

    /// <summary>The small picture; of a pickup, that of the very card. Calls back once, with nothing when there is none.</summary>
    public IEnumerator LoadPicture(Action<Sprite?> callback)
    {
        var (type, id) = Type == ObjectType.Pickup ? (ObjectType.Card, Card?.CardMstId ?? 0) : (Type, Id);
        return ObjectSpriteUtil.Instance.GetObjectMixImageHolder(type, id, ObjectSpriteUtil.SpriteSize.SSize,
            (picture, _, _) => callback(picture?.ImageSprite));
    }
}
