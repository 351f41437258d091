using System.Reflection;

namespace Duzoru.Development;

/// <summary>Puts a member into the console: a flag as a switch, another property as a line, an operation as a button.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
public sealed class DebugOptionAttribute(string category, string displayName) : Attribute
{
    public string Category => category;
    public string DisplayName => displayName;

    /// <summary>Within its category, lower ones come first.</summary>
    public int Sort { get; init; }

    /// <summary>Where its effect is seen. It is offered in every scene.</summary>
    public string? Scene { get; init; }

    /// <summary>By category: those with values first, then as they are written.</summary>
    public static IEnumerable<IGrouping<string, (MemberInfo Member, DebugOptionAttribute Option)>> FindAll(Type type) =>
        from member in type.GetMembers()
        let option = member.GetCustomAttribute<DebugOptionAttribute>()
        where option != null
        orderby member is MethodInfo, member.MetadataToken
        group (member, option) by option.Category;
}
