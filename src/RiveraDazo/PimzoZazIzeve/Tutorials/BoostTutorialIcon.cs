/*
 * Copies the icon of the highlighted boost button into the tutorial window. It waits frame by
 * frame, because the window finds that button only in its own Start.
 */
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.GUI;

/// <summary>Shows the boost that a tutorial is about.</summary>
public class BoostTutorialIcon : Component
{
    public TutorialGamePopup popup;
    public Image image;

    public override void Start() => StartTask(Show());

    System.Collections.IEnumerator Show()
    {
        while (popup.hightLightedUIObject == null) yield return null;
        // The icon must be the first child of the button's first child.
        Transform icon = Copy(popup.hightLightedUIObject.transform.GetChild(0).GetChild(0).gameObject, image.transform).transform;
        // The copy is centred on its new parent and enlarged by half.
        icon.localPosition = Vector3.zero;
        icon.localScale = Vector3.one * 1.5f;
    }
}
