// Marks for tools that read the code. The game itself behaves the same with and without them.

/// <summary>A record that travels.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MsgpackTypemapAttribute(string? savePath = null, bool asArray = false) : Attribute
{
    public MsgpackTypemapAttribute(bool asArray) : this(null, asArray) { }

    public string? SavePath { get; } = savePath;
    public bool AsArray { get; } = asArray;
}

/// <summary>A value that is worth looking at, and isn't to be set by hand.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnlyAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TooltipAttribute(string text) : Attribute
{
    public string text { get; } = text;
}

/// <summary>A switch that needs the player's consent to advertising.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AdvertiserOptInAttribute : Attribute;

/// <summary>The number of a quest area.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class QuestAreaMstAttribute : Attribute;

/// <summary>The number of an enemy.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class QuestEnemyMstAttribute : Attribute;
