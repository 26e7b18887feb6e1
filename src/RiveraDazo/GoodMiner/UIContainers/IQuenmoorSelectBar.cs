/*
 * Reports touches through two events, split by whether the touched toggle was on.
 */
namespace GoodMiner;

public interface IQuenmoorSelectBar
{
    void Init();
    event OnToggleClickWhileIsOnEventHandler OnClickWhileIsOnEvent;
    event OnToggleClickEventHandler OnClickEvent;
}
