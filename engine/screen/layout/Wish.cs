namespace Engine;

/// <summary>The room that an object asks for along one axis.</summary>
/// <param name="Flexible">Its share of the room that is left over.</param>
/// <param name="Fixed">The object keeps the size it has.</param>
readonly record struct Wish(float Least, float Preferred, float Flexible = 0, bool Fixed = false);
