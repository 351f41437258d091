/*
 * Collects fields in the order they are added and joins them into a UTF-8 body when Data is read.
 */
using System.Net;
using System.Text;

namespace Zephan.Http;

/// <summary>Named texts, posted as a web page's form posts them.</summary>
public sealed class PostForm
{
    readonly List<string> fields = [];

    public byte[] Data => Encoding.UTF8.GetBytes(string.Join('&', fields));
    public Dictionary<string, string> Headers { get; } = new() { ["Content-Type"] = "application/x-www-form-urlencoded" };

    [Spare]
    public PostForm AddField(string name, string value)
    {
        // Encoding keeps separators inside a value from splitting it: a="1&2" becomes a=1%262.
        fields.Add($"{WebUtility.UrlEncode(name)}={WebUtility.UrlEncode(value)}");
        return this;
    }
}
