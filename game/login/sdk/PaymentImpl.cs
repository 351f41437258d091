using System.Text.Json.Nodes;
using Zephan;
using Zephan.GameLib;

namespace HarkinGameLib;

/// <summary>What <see cref="Payment"/> offers. Names and codes are the SDK's own. Where there is none, each of its calls fails.</summary>
public partial class PaymentImpl
{
    public const int ERROR_CODE_UNIMPLEMENTED_METHOD = 0;
    public const string ERROR_MSG_UNIMPLEMENTED_METHOD = "Unimplemented method";

    /// <summary>Of the last list that came: only these can be ordered.</summary>
    public Dictionary<string, Product> mProducts { get; } = [];

    /// <summary>Answers once, in a later frame.</summary>
    protected virtual void Call(string method, JsonObject? arguments, Action<JsonObject> onSuccess, Action<int, string>? onFailure) =>
        ZephanCoroutine.OnNextFrame(() => onFailure?.Invoke(ERROR_CODE_UNIMPLEMENTED_METHOD, ERROR_MSG_UNIMPLEMENTED_METHOD));
}

/// <summary>An SDK with a store behind it.</summary>
public abstract class NativePaymentImpl : PaymentImpl
{
    public const int ERROR_CODE_INVALID_PRODUCT_ID = (int)GameLibPaymentError.SUBMIT_INVALID_PRODUCT_ID;
    public const string ERROR_MSG_INVALID_PRODUCT_ID = "ProductIdentifier is invalid";
}

/// <summary>The SDK as the servers know this game's, wherever it runs.</summary>
public sealed class PaymentImplAndroid : NativePaymentImpl
{
    /// <summary>Where the SDK's other half answers, below the game server's address.</summary>
    public const string HKL_PLUGIN_CLASS = "gamelib";

    protected override void Call(string method, JsonObject? arguments, Action<JsonObject> onSuccess, Action<int, string>? onFailure) =>
        GameLibDevice.Instance.Call(method, arguments, onSuccess, onFailure);
}
