/*
 * Answers downloads by cutting the folder from the request's path and looking up the rest among
 * the bundles or loose files; an unknown name gives null.
 */
namespace Server.Download;

static class FileCalls
{
    /// <summary>
    /// Each must equal its route below without the star, since its length decides where the name
    /// begins.
    /// </summary>
    const string Bundles = "/assetbundle/Android/", Resources = "/resource-files/Android/";

    [Answers("/assetbundle/Android/*")]
    static Document? Bundle(Call call) =>
        call.Server.Bundles.Find(call.Path[Bundles.Length..]) is { } content ? new("application/octet-stream", content) : null;

    [Answers("/resource-files/Android/*")]
    static Document? Resource(Call call) =>
        call.Server.ResourceFiles.Find(call.Path[Resources.Length..]) is { } content ? new("application/octet-stream", content) : null;
}
