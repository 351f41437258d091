namespace Duzoru.Config;

/// <summary>What a reward or a ware is, as the server numbers it.</summary>
public enum ObjectType
{
    Item = 1,
    Card = 2,
    Money = 5,
    RareItem = 11,
    RareCard = 12,
    CurrentCoin = 13,
    FreeCoin = 14,
    Job = 17,
    Costume = 18,
    Pickup = 112,
}

/// <summary>What the pictures of rewards are called. Numbers in braces are filled in.</summary>
public interface IObjectTypeConfig
{
    string OtherAssetBundleName => "object001";
    string ResourceGoldName => "Gold";
    string ResourceCrystalName => "Crystal";

    /// <summary>Attribute, then rarity.</summary>
    string FavoriteCardName => "FavoriteCard{0:D2}{1:D2}";

    string MemberCardName => "MemberCard{0:D3}";
    string PowerUpCardName => "PowerUpCard{0:D3}";
    string SkillPowerUpCardName => "SkillPowerUpCard{0:D3}";
    string LimitBreakCardName => "LimitBreakCard{0:D3}";
    string SellCardName => "SellCard{0:D3}";
}

public class ObjectTypeConfig : IObjectTypeConfig;
