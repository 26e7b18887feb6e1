namespace RunAndShootEnter;

/// <summary>On a panel, or on the button that closes it: the client's back key presses that button where it lies on top.</summary>
public class BackKey : Component
{
    public GameObject button;

    /// <returns>Something was open. It stays where its button is hidden, and while nothing takes touches: a lottery would end without its prize.</returns>
    public static bool Press()
    {
        if (!UIMgr.Instance.Exists(out UIMgr canvas) || !canvas.GetComponentsInChildren<BackKey>().LastOrDefault().Exists(out BackKey top)) return false;
        GameObject button = top.button != null ? top.button : top.gameObject;
        if (button.activeInHierarchy && !MaskDynamicMgr.Instance.eventMaskGo.activeSelf) EventSystem.Send(button, Callback.OnPointerClick, new PointerEvent());
        return true;
    }
}
