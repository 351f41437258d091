namespace Duzoru.Config.GvgBattle;

public interface IGvgBattleConfig
{
    /// <summary>One of these is called out at random when somebody is healed.</summary>
    List<string> RecoveryCutinSerifList =>
        ["頑張ってください!!", "回復します!!", "元気にな～れ", "援護します!!", "どんどん行こう!!", "まだまだ!!", "いっくよー!!"];

    string GvgNormalBackgroundAssetBumdleName => "gvgbackground001";
    string GvgNormalBackgroundRevivalAssetBumdleName => "gvgbackgroundrevival001";
}

public class GvgBattleDefalutConfig : IGvgBattleConfig
{
    /// <summary>The user id that stands for a guild's statue.</summary>
    public const int GvgStatueUserId = 0;
}
