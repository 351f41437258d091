/*
 * Defines how plain calls turn objects into bytes and back, with one protocol for JSON and one for
 * enciphered MessagePack. The caller asks for headers and a body, and later hands over the answer.
 * The two reader interfaces are optional extras that take the text or bytes already extracted, and
 * each protocol's transfer overload forwards to that reader.
 */
using System.Text.Json;
using Zephan.Crypto;
using Zephan.Records;

namespace Zephan.Http;

/// <summary>How a plain call writes its body and reads its answer.</summary>
public interface IConnectionProtocol
{
    byte[] SerializeRequest<Req>(Req req);
    byte[] SerializeRequest();
    Res? DeserializeResponse<Res>(HttpTransfer transfer);
    Dictionary<string, string> GetRequestHeaders(string url);
}

/// <summary>
/// BasicAPI calls this reader away from the main thread, so an implementation must not touch state
/// that belongs there.
/// </summary>
public interface ITextResponseDeserializer
{
    Res? DeserializeResponse<Res>(string? text, string url, IReadOnlyDictionary<string, string> headers);
}

public interface IBinaryResponseDeserializer
{
    Res? DeserializeResponse<Res>(byte[] bytes, string url, IReadOnlyDictionary<string, string> headers);
}

public class DefaultJsonProtocol : IConnectionProtocol, ITextResponseDeserializer
{
    /// <summary>
    /// By default the serializer skips public fields, so types made of fields would be written as
    /// empty objects.
    /// </summary>
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    public byte[] SerializeRequest<Req>(Req req) => JsonSerializer.SerializeToUtf8Bytes(req, options);
    public byte[] SerializeRequest() => "null"u8.ToArray();

    public Res? DeserializeResponse<Res>(HttpTransfer transfer) =>
        DeserializeResponse<Res>(transfer.Text, transfer.Url, transfer.ResponseHeaders);

    /// <summary>
    /// The parser throws on empty text, so an empty body is answered with the default value before
    /// it gets there.
    /// </summary>
    public Res? DeserializeResponse<Res>(string? text, string url, IReadOnlyDictionary<string, string> headers) =>
        text is null or "" or "null" ? default : JsonSerializer.Deserialize<Res>(text, options);

    public Dictionary<string, string> GetRequestHeaders(string url) => new() { ["Content-Type"] = "application/json; charset=utf-8" };
}

/// <summary>Enciphers with the configured key text itself, unlike the game's calls, which derive their key from it.</summary>
public class NubboMsgPackProtocol : IConnectionProtocol, IBinaryResponseDeserializer
{
    /// <summary>
    /// Looked up on each use, also on the thread that decodes, so a changed key counts from the
    /// next message.
    /// </summary>
    static string Key => DefaultContainer.Resolve<IMsgPackConfig>().GetCryptKey();

    /// <summary>
    /// The request is wrapped in a container, packed and then enciphered; the answer goes the other
    /// way but is unpacked as Res directly, without a container.
    /// </summary>
    public byte[] SerializeRequest<Req>(Req req) => BasicCrypto.Encrypt(Key, RecordPacker.Pack(new NubboReqContainer<Req>(req)));
    /// <summary>
    /// A call without a request still sends a container, with null as its content.
    /// </summary>
    public byte[] SerializeRequest() => SerializeRequest<NubboEmptyReq>(null!);

    public Res? DeserializeResponse<Res>(HttpTransfer transfer) =>
        DeserializeResponse<Res>(transfer.Bytes, transfer.Url, transfer.ResponseHeaders);

    public Res? DeserializeResponse<Res>(byte[] bytes, string url, IReadOnlyDictionary<string, string> headers) =>
        RecordPacker.Unpack<Res>(BasicCrypto.Decrypt(Key, bytes));

    public Dictionary<string, string> GetRequestHeaders(string url) => new() { ["Content-Type"] = "application/x-msgpack" };
}
