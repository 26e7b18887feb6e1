/*
 * Reads a hanger's number and height from the dialog, adds the hanger and closes.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public class MenuAddHanger : MenuDialog<MenuAddHanger>
{
    [Stored] InputField _ID, _Hight;
    [Stored] Toggle _IDToggle, _HightToggle;

    public void HandleSelectHanger_Click()
    {
        int ID = Number(_ID, _IDToggle, 0);
        // A toggle that is off, or text that is no number, gives height 0.
        float height = _HightToggle.isOn && float.TryParse(_Hight.text, out float value) ? value : 0;
        Add(ID, height);
        Close();
    }

    protected virtual void Add(int ID, float height) => HangerManager.instance.InstantiateNewHanger(ID, 0, height, 0);
}
