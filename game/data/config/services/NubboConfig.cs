using Zephan.Http;

namespace Duzoru.Config;

/// <summary>Never repeats a call by itself: retries are the failure policy's.</summary>
public class NubboConfig(string baseUrl) : NubboDefaultConfig(baseUrl);
