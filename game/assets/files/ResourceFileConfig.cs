using Duzoru.Config;

namespace LumoCommon.Config;

public interface IResourceFileConfig
{
    string remoteUrl { get; }
}

public class ResourceFileDefaultConfig : IResourceFileConfig
{
    public string remoteUrl => $"http://{EnvironmentDefine.GetResourceFileWebContentsServerDomain()}/resource-files/";
}
