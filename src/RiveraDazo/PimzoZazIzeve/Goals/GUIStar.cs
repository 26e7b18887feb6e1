/*
 * Switches one star of the score bar on and off; the active state of its object is the only record
 * of whether it is shown.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class GUIStar : Component
{
    public GameObject star;
    public bool isShown => star.activeSelf;

    public void Hide() => star.SetActive(false);

    public void Show()
    {
        if (!isShown) star.SetActive(true);
    }
}
