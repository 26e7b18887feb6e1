/*
 * Adds a plug place in the colour entered, or in colour 0, unless PlugPlacesManager.Most are there
 * already; the dialog closes either way.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public class MenuAddPlugPlace : MenuDialog<MenuAddPlugPlace>
{
    [Stored] InputField _colorID;
    [Stored] Toggle _colorIDToggle;

    public void HandleSelectPlugPlace_Click()
    {
        if (PlugPlacesManager.instance.plugPlaces.Count < PlugPlacesManager.Most) PlugPlacesManager.instance.AddPlugPlace(Number(_colorID, _colorIDToggle, 0));
        else Log.Info("已达到上线 无法添加");
        Close();
    }
}
