/*
 * Gives the footer's buttons fixed numbers, in a type nested in the controller.
 */
namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    public enum FooterButtonType
    {
        MyPage = 0,
        Quest = 1,
        Card = 2,
        Gacha = 3,
        Member = 4,
        Menu = 5,
        Chat = 6,
    }
}
