/// <summary>Says which members a dump of the type shows.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class DumpAttribute : Attribute
{
    public DumpAttribute() => isAllOn = true;
    public DumpAttribute(params string[] keys) => this.keys = keys;

    public bool isAllOn { get; set; }
    public IEnumerable<string> keys { get; } = [];
}
