// Marks types whose members the debug dump prints: all of them, or only the named ones.
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class DumpAttribute(params string[] keys) : Attribute
{
    public bool isAllOn { get; set; } = keys.Length == 0;
    public IReadOnlyList<string> keys { get; } = keys;
}
