/*
 * Runs the events bound to a popup's name when it shows or hides, and switches its first child off
 * for entries with another name. It hears of popups only while enabled.
 */
namespace ZAZIzeves.Scripts.Popups;

/// <summary>A panel that belongs to some popups.</summary>
public class PanelActivation : Component
{
    public ActivationEvents[] events = [];
    public string lastPopup = "";

    public override void OnEnable()
    {
        Popup.OnShowPopup += Shown;
        Popup.OnHidePopup += Hidden;
    }

    public override void OnDisable()
    {
        Popup.OnShowPopup -= Shown;
        Popup.OnHidePopup -= Hidden;
    }

    void Shown(string popupName)
    {
        lastPopup = popupName;
        foreach (ActivationEvents one in events)
            if (one.activatingPopup == popupName) one.OnShowPopupEvent.Invoke();
            else transform.GetChild(0).gameObject.SetActive(false);
    }

    void Hidden(string popupName)
    {
        // Only the popup shown last counts: if B was shown after A, the hiding of A invokes
        // nothing.
        foreach (ActivationEvents one in events)
            if (one.activatingPopup == popupName && popupName == lastPopup) one.OnHidePopupEvent.Invoke();
    }
}
