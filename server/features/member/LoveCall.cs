/*
 * Answers with the caller's love level for each current member.
 */
namespace Server.Members;

static class LoveCall
{
    [Answers("/api/love_point/get_love_point_data_list")]
    static object List(Call call) => new { lovePointDataList = new Love(call).All };
}
