/*
 * Lets a caller choose between reading locally and fetching remotely.
 */
namespace Zephan.Http;

public interface IUrl
{
    bool IsLocalPath { get; }
    string Scheme { get; }
    string AbsoluteUrl { get; }
}
