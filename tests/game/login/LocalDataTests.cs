using Duzoru.Data.Card;
using Duzoru.Data.Login;
using Duzoru.Model.Login;
using LumoCommon.Core.Local;
using Zephan;

namespace Tests;

public class LocalDataTests
{
    [Fact]
    public void A_new_build_clears_what_the_one_before_did_not_know()
    {
        using var world = new GameWorld();
        Kvs.Instance.SetData(new LocalUserRecordTypesValue { version = EngineApplicationVariables.version, localUserRecordTypes = [] });
        Assert.Contains(typeof(CardDataRecord), LoginModel.Instance.GetLocalUserRecordTypes(isAccountReset: false));
    }
}
