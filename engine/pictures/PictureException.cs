namespace Engine;

// What is wrong in the text of a picture, and where its author finds it.
public sealed class PictureException(string file, int line, string problem) : Exception($"{file}({line}): {problem}");
