using System.Collections;
using Engine;
using Zephan.Crypto;
using Zephan.Records;

namespace Zephan.Http;

/// <summary>Turns a call's envelope into the enciphered and signed body.</summary>
public sealed class RequestEncoder<reqT, resT>(INubboAPI<reqT, resT> call)
{
    public byte[]? Payload { get; private set; }
    public bool Done { get; private set; }
    public Exception? Error { get; private set; }
    public Action<INubboAPI, byte[]>? OnSign { get; set; }

    static string Key => Hash.HashString(DefaultContainer.Resolve<IMsgPackConfig>().GetCryptKey(), 16);

    public IEnumerator Encode()
    {
        Build();
        yield break;
    }

    /// <summary>Encodes on a worker. It ends when the body is there; the signing hook is called on that thread.</summary>
    public IEnumerator runInThread()
    {
        var work = World.Current.Outside.Run("encoding a request", Build);
        yield return Wait.Until(() => work.IsCompleted);
    }

    /// <summary>For a phone's own threads. A desktop has only the one kind.</summary>
    public IEnumerator runInJavaThread() => runInThread();

    void Build()
    {
        try { Payload = BasicCrypto.Encrypt(Key, RecordPacker.Pack(call.RequestContainer)); }
        catch (Exception exception) { Error = exception; }
        if (Payload != null && NubboUserInfo.HasUUID) Sign(Payload);
        Done = true;
    }

    /// <summary>A request that can't be signed goes out unsigned: the server knows what to say to it.</summary>
    void Sign(byte[] body)
    {
        try { OnSign?.Invoke(call, body); }
        catch (Exception exception) { Log.Error($"signing {call.Url}", exception); }
    }

    /// <summary>Runs on any thread.</summary>
    public static NubboResContainer<resT> Decode(byte[] body) =>
        RecordPacker.Unpack<NubboResContainer<resT>>(BasicCrypto.Decrypt(Key, body)) ?? throw new FormatException("The answer is empty");
}
