/*
 * Adds nothing of its own to the InTown class it derives from.
 */
using Duzoru.Data.Mst;
using Server;
using Server.Cards;
using Server.Members;

namespace Tests;

public class MemberTests : InTown
{
}
