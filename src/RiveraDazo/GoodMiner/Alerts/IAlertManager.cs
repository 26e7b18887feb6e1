/*
 * Lets callers show passing messages and ask questions whose answers come back through callbacks.
 */
namespace GoodMiner;

public interface IAlertManager
{
    IUIMonoBehaviour Show(string str, string customPath = null);
    IUIMonoBehaviour AlertOK(string message, Action onOkBtnClick);
    IUIMonoBehaviour AlertOkAndCancel(string message, Action onOkBtnClick, Action onCancelBtnClick);
}
