using System.Globalization;
using HarkinGameLib;
using Zephan.Http;

namespace Zephan.GameLib.Login;

// A developer's own server has never heard of the player: it is told who she is before the login.
public sealed partial class GameLibLoginSequence
{
    public sealed class DevPrepareUserRequest : NubboReqBase, ReqBase
    {
        public string? uuid { get; set; }
        public uint userId { get; set; }
    }

    void devAuthorizePayment() => Payment.queryXuid(answer =>
    {
        NubboUserInfo.UserId = uint.TryParse(answer.getXuid(), CultureInfo.InvariantCulture, out var userId) ? userId : 0;
        var request = new DevPrepareUserRequest { uuid = NubboUserInfo.UUID, userId = NubboUserInfo.UserId };
        NubboDataAPI.Post<DevPrepareUserRequest, NubboEmptyRes>(NubboDataAPI.GetURL("/api/login/dev_prepare_user"), request,
            _ => LoginAPI.Login(LoginReq.Create(), setLoginRes, Refuse, null), (error, _) => Refuse(error, null), null);
    }, handleAuhorizePaymentError);
}
