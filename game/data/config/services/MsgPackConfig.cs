using Zephan.Http;

namespace Duzoru.Config;

/// <summary>Read by the threads that encode, so it holds its key instead of asking for it.</summary>
public class MsgPackConfig(DeploymentKeys keys) : IMsgPackConfig
{
    public string GetCryptKey() => keys.PayloadKey;
    public string[] GetSubjectNamespacesForTypemapGenerator() => ["Zephan", "Duzoru"];
}
