namespace ZAZIzeves.Scripts.Popups;

/// <summary>What happens when one popup comes and goes.</summary>
[Serializable]
public class ActivationEvents
{
    public string activatingPopup = "";
    public BoundEvent OnShowPopupEvent = new(), OnHidePopupEvent = new();
}
