/*
 * Names stored numbers such as CardMstRecord.atr, so existing values must stay.
 */
namespace Duzoru.Data.Mst;

public enum AttributeType
{
    Void = 0,
    Fire = 1,
    Water = 2,
    Wind = 3,
}

public enum DurationEffectType
{
    EffectIncrease = 1,
    DecreaseSp = 2,
}
