using Zephan.Http;

namespace Duzoru.Config;

/// <summary>Read by the threads that encode, so it holds its key instead of asking for it.</summary>
public class MsgPackConfig(DeploymentKeys keys) : MsgPackDefaultConfig(keys.PayloadKey)
{
    public override string[] GetSubjectNamespacesForTypemapGenerator() => ["Zephan", "Duzoru"];
}
