/// <summary>
/// Kept for callers outside this repository: nothing in the game runs through it, and whoever changes that takes the mark off.
/// What lies in a folder "spare" needs no such mark.
/// </summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class SpareAttribute : Attribute;
