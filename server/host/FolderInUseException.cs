/*
 * Names the folder that is taken; handlers of IOException catch it too.
 */
namespace Server;

public sealed class FolderInUseException(string folder)
    : IOException($"Another game is playing with {folder}: close it, or name another folder with --data DIR.");
