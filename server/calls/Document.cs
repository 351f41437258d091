namespace Server;

/// What a function answers to a plain GET: a page, a picture, any file.
public sealed record Document(string MediaType, ReadOnlyMemory<byte> Content);
