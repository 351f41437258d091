/*
 * Checks which typed texts are refused and for what fault, and that a text without a fault can
 * still be judged doubtful.
 */
using Server;

namespace Tests;

public class TypedTextTests : InTown
{
    [Fact]
    public async Task Neither_blanks_nor_tags_nor_another_spelling_hide_a_word()
    {
        (string Text, TextFault Fault)[] cases =
        [
            ("<b>ふとい</b>", TextFault.None), ("そばかす", TextFault.None), ("\ud83dあ", TextFault.None),
            (" 　\u200b", TextFault.Blank), ("あ\nい", TextFault.LineBreak), (new('あ', 21), TextFault.TooLong),
            ("<きもい>", TextFault.Forbidden), ("き<b>も</b>い", TextFault.Forbidden), ("き も　い", TextFault.Forbidden),
            ("ｷﾓｲ", TextFault.Forbidden), ("ｒｍｔ", TextFault.Forbidden),
        ];
        await Enter();
        Do(call =>
        {
            Assert.All(cases, one => Assert.Equal(one.Fault, call.FaultOf(one.Text, longest: 20)));
            // そばかす has ばか inside it: it passes FaultOf above, yet Judge calls it doubtful.
            Assert.Equal([Verdict.Doubtful, Verdict.Good], new[] { "そばかす", "こんにちは" }.Select(text => call.Judge(text)));
        });
    }
}
