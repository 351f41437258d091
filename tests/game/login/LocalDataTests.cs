/*
 * Checks which locally stored types LoginModel names for clearing. One test covers the record
 * types after a change of build, the other the stored values after an account reset; both ask for
 * the types and delete nothing themselves.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Login;
using Duzoru.Data.OptionSetting;
using Duzoru.Model.Login;
using Duzoru.View.QuestMenu;
using LumoCommon.Core.Local;
using Zephan;

namespace Tests;

public class LocalDataTests
{
    [Fact]
    public void A_new_build_clears_what_the_one_before_did_not_know()
    {
        using var world = new GameWorld();
        // The stored version equals the running one, so a version difference can't be what brings
        // CardDataRecord into the answer.
        Kvs.Instance.SetData(new LocalUserRecordTypesValue { version = EngineApplicationVariables.version, localUserRecordTypes = [] });
        Assert.Contains(typeof(CardDataRecord), LoginModel.Instance.GetLocalUserRecordTypes(isAccountReset: false));
    }

    [Fact]
    public void An_account_reset_forgets_the_volumes_and_keeps_how_the_quest_lists_are_shown()
    {
        using var world = new GameWorld();
        var forgotten = LoginModel.Instance.GetLocalStoredValueTypes(isAccountReset: true).ToList();
        Assert.Contains(typeof(VolumeConfigValue), forgotten);
        Assert.DoesNotContain(forgotten, static type => type.Name is nameof(LastViewQuestMapValue) or nameof(QuestMenuTabValue)
            or nameof(CoachSortConditionsValue) or nameof(CoachFilterConditionsValue));
    }
}
