/// <summary>Kept for callers by name: nothing in the game runs through it. What lies in a folder "spare" needs no such mark.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class SpareAttribute : Attribute;
