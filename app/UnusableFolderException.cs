namespace App;

/// <summary>The game writes, tidies up and locks others out only where nothing but its own lies, and where it can.</summary>
/// <param name="fault">With the way out.</param>
sealed class UnusableFolderException(string folder, string fault) : IOException($"{folder} {fault}");
