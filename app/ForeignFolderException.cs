namespace App;

/// <summary>The game writes, tidies up and locks others out only where nothing but its own lies.</summary>
sealed class ForeignFolderException(string folder, string fault)
    : IOException($"{folder} {fault}: name an empty folder, or one that the game has made, with --data DIR.");
