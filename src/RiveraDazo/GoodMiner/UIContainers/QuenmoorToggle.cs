/*
 * A touch arrives in OnPointerClick, which chooses by toggle.isOn, calls the matching handler and
 * then sets isOn. Awake hooks OnValueChange to the inner toggle, so a change of state, by touch or
 * by SetSelect, swaps the two roots.
 */
namespace GoodMiner;

/// <summary>Shows one thing while it is on and another while it is off, and tells who touches it.</summary>
public class QuenmoorToggle : BaseMonoBehaviour, IQuenmoorToggle
{
    public Toggle toggle;
    public Transform normalRoot, selectRoot;

    /// <summary>Whether a touch switches it off when nobody else decides.</summary>
    public bool CanSwitchOff;

    public virtual object Inf { get; set; }
    public virtual event OnToggleClickEventHandler OnClickEvent;
    public virtual event OnToggleClickWhileIsOnEventHandler OnClickWhileIsOnEvent;

    public override void Awake() => toggle.onValueChanged.AddListener(OnValueChange);

    public virtual void Init(OnToggleClickEventHandler eventHandle1, object inf, bool canSwitchOff)
    {
        // An assignment, not +=, so handlers added earlier are dropped. OnClickWhileIsOnEvent
        // stays as it was.
        OnClickEvent = eventHandle1;
        Inf = inf;
        CanSwitchOff = canSwitchOff;
    }

    public virtual void Init(OnToggleClickEventHandler eventHandle1, OnToggleClickWhileIsOnEventHandler eventHandle2, object inf, bool canSwitchOff)
    {
        Init(eventHandle1, inf, canSwitchOff);
        OnClickWhileIsOnEvent = eventHandle2;
    }

    public virtual void SetSelect(bool flag) => toggle.isOn = flag;
    public virtual bool GetCurSelect() => toggle.isOn;

    public override void OnPointerClick(PointerEvent eventData)
    {
        if (!toggle.isOn)
        {
            // The handler runs before the switch, so GetCurSelect still gives false inside it; an
            // exception there leaves the toggle off.
            OnClickEvent?.Invoke(this);
            toggle.isOn = true;
        }
        else if (OnClickWhileIsOnEvent is not null)
        {
            OnClickWhileIsOnEvent(this);
            // Ends on even when the handler has called SetSelect(false).
            toggle.isOn = true;
        }
        else toggle.isOn = !CanSwitchOff;
    }

    public virtual void OnValueChange(bool flag)
    {
        selectRoot.gameObject.SetActive(flag);
        normalRoot.gameObject.SetActive(!flag);
        Log.Info("onvaluechange:" + flag);
    }
}
