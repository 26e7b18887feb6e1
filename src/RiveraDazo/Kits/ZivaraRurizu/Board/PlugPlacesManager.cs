/*
 * Keeps the plug places in a dictionary by ID, copied from the first prefab.
 * InstantiateNewPlugPlace puts one at a given position, while AddPlugPlace and RemovePlugPlace
 * finish with RestPosition, which spaces the row anew and takes the seated plugs along. A place
 * counts as free while its curRopePlugger is null, so that field and the rope's curPlugPlace have
 * to change together.
 */
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The places of the board, at most five.</summary>
public class PlugPlacesManager : SorvuSingleton<PlugPlacesManager>
{
    internal const int Most = 5;

    readonly Dictionary<int, PlugPlace> _plugPlaces = new();
    public List<PlugPlace> plugPlacePref = new();
    public Transform plugPlaceParents;

    public IReadOnlyDictionary<int, PlugPlace> plugPlaces => _plugPlaces;

    public void Init() => RemoveAll();

    public void RemoveAll()
    {
        foreach (PlugPlace place in _plugPlaces.Values) Destroy(place.gameObject);
        _plugPlaces.Clear();
    }

    public PlugPlace InstantiateNewPlugPlace(int ID, int colorID, float x, float y, float z)
    {
        Log.Info("InstantiateNewPlugPlaces" + ID);
        PlugPlace place = Make(ID);
        place.transform.localPosition = new Vector3(x, y, z);
        place.Init(ID, colorID);
        return place;
    }

    PlugPlace Make(int ID)
    {
        PlugPlace place = _plugPlaces[ID] = Copy(plugPlacePref[0], plugPlaceParents);
        place.gameObject.SetActive(true);
        return place;
    }

    public void AddPlugPlace(int colorID)
    {
        // The smallest unused ID: with 0, 1 and 3 taken it is 2. First throws when all five are in
        // use, so there must be room before the call.
        int ID = Enumerable.Range(0, Most).First(i => !_plugPlaces.ContainsKey(i));
        Make(ID).Init(ID, colorID);
        RestPosition();
    }

    public void RemovePlugPlace(int ID)
    {
        Log.Info("删除PlugPlace " + ID);
        PlugPlace place = _plugPlaces[ID];
        if (place.curRopePlugger != null)
        {
            // A seated plug moves to another free place first. Its own place is taken and so
            // cannot be the one found; with no free place nothing is removed.
            PlugPlace free = GetLeftOverPlugPlace();
            if (free == null)
            {
                Log.Info("不可删除");
                return;
            }
            Rope rope = place.curRopePlugger.rodHost;
            rope.curPlugPlace = free;
            free.curRopePlugger = rope.ropePlugger;
            rope.SetPluggedAbs();
        }
        place.curRopePlugger = null;
        Destroy(place.gameObject);
        // Must come before RestPosition, which would otherwise still count this place and leave a
        // gap in the row.
        _plugPlaces.Remove(ID);
        RestPosition();
    }

    /// <summary>The first that is free, or none.</summary>
    public PlugPlace GetLeftOverPlugPlace() => _plugPlaces.Values.FirstOrDefault(place => place.curRopePlugger == null);

    public bool IsHaveSameColor(int colorID) => _plugPlaces.Values.Any(place => place.colorID == colorID);

    public PlugPlace GetPlugPlaceByID(int ID) => _plugPlaces.Values.FirstOrDefault(place => place.ID == ID);

    public void RestPosition()
    {
        // In order of ID, and only IDs 0 to 4. Places 0, 2 and 4 make a row of three, at x -0.74,
        // 0 and 0.74.
        PlugPlace[] all = [.. Enumerable.Range(0, Most).Where(_plugPlaces.ContainsKey).Select(i => _plugPlaces[i])];
        if (all.Length == 0) return;
        foreach ((int i, PlugPlace place) in all.Index()) place.transform.localPosition = GameConfig.PlugPlacePosInfo[all.Length - 1].vector3s[i];
        // The places have just moved, so the plugs have to be set on them again.
        foreach (PlugPlace place in all)
            if (place.curRopePlugger != null) place.curRopePlugger.rodHost.SetPluggedAbs();
    }
}
