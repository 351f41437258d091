/*
 * Sends clients all tip rows of the master data, unfiltered.
 */
using Duzoru.Data.Mst;

namespace Server.Config;

static class TipsCall
{
    [Answers("/api/tips/get_tips_mst_list", Open = true)]
    static object Tips(Call call) => new { tipsMstList = call.Master.Rows<TipsMstRecord>() };
}
