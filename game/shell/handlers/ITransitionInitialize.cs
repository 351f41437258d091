/*
 * Hands start data to any implementing type through one call.
 */
namespace Duzoru.Controller.Common;

public interface ITransitionInitialize
{
    void Initialize(BaseController.BaseInitialData data);
}
