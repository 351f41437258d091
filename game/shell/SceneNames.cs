using static Duzoru.Config.AppDefine;
using static Duzoru.Config.AppDefine.SceneType;

namespace Duzoru.Config;

/// <summary>What the names of <see cref="SceneType"/> stand for, where that isn't simply a scene to go to.</summary>
public static class SceneNames
{
    /// <summary>Names without a file of their own. Links and rows may still use them, and get the scene that does their work.</summary>
    static readonly Dictionary<SceneType, SceneType> aliases = new()
    {
        [MainMenu] = AppMenu, [CharacterMenu] = MemberTop, [Room] = MyPage, [CardMarge] = CardMenu, [DeckCardEdit] = DeckTop,
        [MedalTradeFurniture] = MedalTradeTop, [BattleGvG] = GvgOutBattleTop, [GvgTop] = GvgOutBattleTop, [GvgResult] = GvgOutBattleTop,
        [TestQuest] = QuestMenuTop, [TestQuestBoss] = QuestMenuTop, [TestSkeletonLoadTest] = TestAvatarTool, [SocketTest] = ApiTester,
    };

    /// <summary>They are loaded by another scene, as parts of it.</summary>
    static readonly SceneType[] parts =
        [SceneType.Common, GvgBattleStage, GvgBattleStageKestra, GvgBattleUI, QuestPlayBattleStage, QuestPlayBattleUI];

    /// <summary>The scene that is loaded for a name.</summary>
    public static string Resolve(string name) =>
        TypeOf(name) is { } type && aliases.TryGetValue(type, out var scene) ? scene.ToString() : name;

    /// <summary>Whether a page's link may lead there.</summary>
    public static bool IsDestination(string name) => TypeOf(name) is { } type && !parts.Contains(type) && !DebugScenes.Holds(name);

    static SceneType? TypeOf(string name) => Enum.IsDefined(typeof(SceneType), name) ? Enum.Parse<SceneType>(name) : null;
}
