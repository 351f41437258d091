namespace Duzoru.Config;

// The deployments that the game is built with. Their hosts stand in environments.json.

public sealed record EnvironmentDefineProduction() : EnvironmentSettings(Named("production"));

/// <summary>Where a store's reviewers play a version that isn't out yet.</summary>
public sealed record EnvironmentDefineReview() : EnvironmentSettings(Named("review"));

public sealed record EnvironmentDefineReview2() : EnvironmentSettings(Named("review2"));
public sealed record EnvironmentDefineStaging() : EnvironmentSettings(Named("staging"));

public sealed record EnvironmentDefineDevelop() : HostFollowingEnvironment(Named("develop"));
public sealed record EnvironmentDefineQA() : HostFollowingEnvironment(Named("qa"));
public sealed record EnvironmentDefineQA2() : HostFollowingEnvironment(Named("qa2"));

public sealed record EnvironmentDefineNextVersion1() : SubDomainEnvironment(SubDomain) { public const string SubDomain = "next1"; }
public sealed record EnvironmentDefineNextVersion2() : SubDomainEnvironment(SubDomain) { public const string SubDomain = "next2"; }
public sealed record EnvironmentDefineNextVersion3() : SubDomainEnvironment(SubDomain) { public const string SubDomain = "next3"; }
public sealed record EnvironmentDefineNextVersion4() : SubDomainEnvironment(SubDomain) { public const string SubDomain = "next4"; }
public sealed record EnvironmentDefinePlanner() : SubDomainEnvironment(SubDomain) { public const string SubDomain = "planner"; }

/// <summary>A test deployment with a game server of its own name, and a folder of that name on the shared file hosts.</summary>
public abstract record SubDomainEnvironment : EnvironmentSettings
{
    protected SubDomainEnvironment(string subDomain) : base(Named("test"))
    {
        GameServer = $"{subDomain}.{GameServer}";
        ResourceFiles += subDomain;
        WebContents += subDomain;
    }
}

/// <summary>A test deployment that takes the files made for whichever game server a developer has chosen.</summary>
public abstract record HostFollowingEnvironment : EnvironmentSettings
{
    public const string ReleaseResourcePath = "release";

    /// <summary>Only hosts with one of these in their name have files of their own.</summary>
    static readonly string[] markers = ["dev-", "test-"];

    protected HostFollowingEnvironment(EnvironmentSettings hosts) : base(hosts) { }

    public static string GetTestSubDomain() => AppUrl.GetGameServerDomain().Split('.')[0];

    public static string GetResourceSubDirectoryPath() =>
        GetTestSubDomain() is var label && markers.Any(label.Contains) ? label : ReleaseResourcePath;

    public override string GetResourceFileServerDomain() => WithFolder(base.GetResourceFileServerDomain());
    public override string GetResourceFileWebContentsServerDomain() => WithFolder(base.GetResourceFileWebContentsServerDomain());

    static string WithFolder(string format) => format.Filled(GetResourceSubDirectoryPath());
}
