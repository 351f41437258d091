using Duzoru.Data.GvgBattle;
using Zephan;

namespace Duzoru.Manager.GvgBattle;

/// <summary>The guild battle that goes on, as the server sent it.</summary>
public sealed partial class GvgBattleDataManager : ZephanSingleton<GvgBattleDataManager>
{
    public GvgBattleGeneralValue? gvgBattleGeneral { get; set; }
}
