/*
 * Listens to the popups' static events: each show switches the panel off, and a hide brings it
 * back only if the manager then counts no open popup.
 */
namespace ZAZIzeves.Scripts.Popups;

/// <summary>Its panel is away while any popup is open.</summary>
public class AnyPopupActivation : Component
{
    public GameObject panel;
    public PopupManager popupManager;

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

    void Shown(string popupName) => panel.SetActive(false);

    void Hidden(string popupName)
    {
        // The hiding popup is destroyed later, so it can still be among the children counted here.
        if (!popupManager.IsAnyPopupOpen()) panel.SetActive(true);
    }
}
