/*
 * Turns the text fields of the dialog into locks for the ropes on the board. With the toggle off
 * HandleSelectLock_Click clears the locks without reading the fields. With it on, Read has to
 * accept them all before the ropes are locked and a padlock is made at tarPos. The dialog closes
 * after bad input too, with a warning in the log.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Says which ropes are locked, which one has the key, and where the padlock hangs.</summary>
public class MenuLockRope : MenuDialog<MenuLockRope>
{
    [Stored] InputField _lockedIndexsText, _keyIndexText, _LockPos;
    [Stored] Toggle _lockedToggle;
    [NotStored] public Vector3 tarPos;

    // Kept: it does not count as opened.
    public override void Open() => Show(true);
    public override void Close() => Show(false);

    void Show(bool shown)
    {
        _curtainGO.SetActive(shown);
        components.SetActive(shown);
    }

    public void HandleSelectLock_Click()
    {
        if (!_lockedToggle.isOn) RopeManager.instance.ClearLocks();
        else if (Read(out List<int> locked, out int key))
        {
            RopeManager.instance.SetLocks(locked, key);
            LockManager.instance.InstantiateNewLocker(key, tarPos.x, tarPos.y, tarPos.z);
        }
        else Log.Warning("A lock is written like 0,1 and 2 and 0.5,1,0, with ropes that are there");
        Close();
    }

    bool Read(out List<int> locked, out int key)
    {
        string[] place = _LockPos.text.Split(',');
        // Text that is no number becomes -1, so "0,x" gives 0 and -1, and the check below turns
        // the input down unless a rope has that ID.
        locked = [.. _lockedIndexsText.text.Split(',').Select(text => int.TryParse(text, out int rope) ? rope : -1)];
        bool isKey = int.TryParse(_keyIndexText.text, out key);
        // The key's rope is checked together with the locked ones: all of them must be on the
        // board.
        if (!isKey || !locked.Append(key).All(RopeManager.instance.ropes.ContainsKey) || place.Length != 3) return false;
        if (!float.TryParse(place[0], out float x) || !float.TryParse(place[1], out float y) || !float.TryParse(place[2], out float z)) return false;
        // Set only once all three numbers are read, so bad input leaves the former position as it
        // was.
        tarPos = new Vector3(x, y, z);
        return true;
    }

    public void SetLockAndKey() { }
}
