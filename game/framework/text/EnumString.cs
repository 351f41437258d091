/*
 * Looks up by reflection the label attached to an enumeration member's field.
 */
using System.Reflection;

namespace LumoCommon.Util;

/// <summary>The name that players see for an enumeration's member.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumString(string label) : Attribute
{
    public string Label { get; set; } = label;

    public static string ToLabel(Enum id)
    {
        // A number without a member, or combined flags printed as "A, B", matches no field and
        // throws; a member without the attribute gives "".
        var member = id.GetType().GetField(id.ToString()) ?? throw new ArgumentException($"{id} is no member of {id.GetType().Name}");
        return member.GetCustomAttribute<EnumString>()?.Label ?? "";
    }
}
