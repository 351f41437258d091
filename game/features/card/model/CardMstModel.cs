/*
 * Wraps one CardMstRecord, fixed at construction, for callers to read.
 */
using Duzoru.Data.Mst;

namespace Duzoru.Model.Card;

public partial class CardMstModel(CardMstRecord cardMstRecord)
{
    public CardMstRecord cardMstRecord { get; } = cardMstRecord;
}
