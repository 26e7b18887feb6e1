/*
 * Init hands a toggle its handlers and the caller's object, SetSelect and GetCurSelect write and
 * read its state, and the two events split touches by the state before them.
 */
namespace GoodMiner;

public interface IQuenmoorToggle
{
    void Init(OnToggleClickEventHandler eventHandle1, object inf, bool canSwitchOff);
    void Init(OnToggleClickEventHandler eventHandle1, OnToggleClickWhileIsOnEventHandler eventHandle2, object inf, bool canSwitchOff);
    void SetSelect(bool flag);
    bool GetCurSelect();

    /// <summary>Whatever the caller wants to find again.</summary>
    object Inf { get; set; }
    event OnToggleClickEventHandler OnClickEvent;
    event OnToggleClickWhileIsOnEventHandler OnClickWhileIsOnEvent;
}
