namespace Server.Masters;

/// A file that clients fetch over plain HTTP, and what its content hashes to (MD5, small letters).
sealed record ResourceFileMstRecord(int ResourceFileMstId, string ResourceName, string AndroidHash, string IosHash, int Type);
