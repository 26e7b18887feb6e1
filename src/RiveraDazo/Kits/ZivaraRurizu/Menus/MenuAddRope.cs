/*
 * Adds a rope with the colour and countdown entered while there are fewer than RopeManager.Most,
 * and closes in either case.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public class MenuAddRope : MenuDialog<MenuAddRope>
{
    public static List<int> _lockedIndex = new();

    [Stored] InputField _colorID, _explosionCountdown;
    [Stored] Toggle _colorIDToggle, _explosionCountdownToggle;

    /// <summary>Says nothing: new ropes are never locked.</summary>
    public Toggle _locked;

    public void HandleSelectRope_Click()
    {
        if (RopeManager.instance.ropes.Count < RopeManager.Most)
            RopeManager.instance.AddRope(Number(_colorID, _colorIDToggle, 0), new RopeLock(false, []), Number(_explosionCountdown, _explosionCountdownToggle, -1));
        Close();
    }
}
