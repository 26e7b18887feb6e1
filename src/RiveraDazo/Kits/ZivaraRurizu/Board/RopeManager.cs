/*
 * Keeps the ropes in a dictionary by ID and creates, removes, arranges and locks them.
 * InstantiateNewRope and AddRope both go through Make and need a current hanger, whose solver
 * becomes the parent. RestPosition then spreads the nuts over the row for their number and puts
 * each plug back on its place. A rope that has come free ends up in RemoveRope, which leaves the
 * others where they hang.
 */
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The ropes of the board, at most four.</summary>
public abstract class RopeManager : SorvuSingleton<RopeManager>
{
    internal const int Most = 4;

    protected readonly Dictionary<int, Rope> _ropes = new();
    public List<Rope> ropePref = new();
    [Stored] Color[] _materialRopeColors = [];

    public IReadOnlyDictionary<int, Rope> ropes => _ropes;
    public Color[] materialRopeColors => _materialRopeColors;

    public void Init() => RemoveAll();

    public void RemoveAll()
    {
        foreach (Rope rope in _ropes.Values) End(rope);
        _ropes.Clear();
    }

    static void End(Rope rope)
    {
        // It goes only at the end of the frame, and could still report something or be in the way of others.
        rope.gameObject.SetActive(false);
        Destroy(rope.gameObject);
    }

    /// <summary>
    /// Gives null without a hanger. For IDs 0 to 3 the position passed in does not last, as
    /// RestPosition moves the rope into its row.
    /// </summary>
    public virtual Rope InstantiateNewRope(int ID, ActorState actorState, int colorID, RopeLock ropeLock, int explosionCountdown, PlugPlace plugPlace, float x, float y, float z)
    {
        if (HangerManager.instance.curHanger == null)
        {
            Log.Info("没有杆子 无位置可放");
            return null;
        }
        Log.Info("IDIDIDIDID" + ID);
        Rope rope = Make(ID, actorState, colorID, ropeLock, explosionCountdown, plugPlace, new Vector3(x, y, z));
        RestPosition();
        return rope;
    }

    Rope Make(int ID, ActorState actorState, int colorID, RopeLock ropeLock, int explosionCountdown, PlugPlace plugPlace, Vector3 at)
    {
        Rope rope = _ropes[ID] = Copy(ropePref[0], HangerManager.instance.curHanger.solver.transform);
        // Reset clears the plug place and the state, so it has to run before Init, which sets the
        // place.
        rope.Reset();
        rope.gameObject.SetActive(true);
        rope.Init(ID, actorState, colorID, ropeLock, explosionCountdown, plugPlace, at.x, at.y, at.z);
        return rope;
    }

    public void AddRope(int colorID, RopeLock ropeLock, int explosionCountdown)
    {
        PlugPlace place = PlugPlacesManager.instance.GetLeftOverPlugPlace();
        if (place == null)
        {
            Log.Info("不可添加 无位置可放");
            return;
        }
        if (HangerManager.instance.curHanger == null)
        {
            Log.Info("没有杆子 无位置可放");
            return;
        }
        // The smallest unused ID; First throws if all four are taken.
        int ID = Enumerable.Range(0, Most).First(i => !_ropes.ContainsKey(i));
        // A first position only, from x -0.75 for ID 0 to 0.45 for ID 3; RestPosition, called by
        // Added here, replaces it.
        Rope rope = Make(ID, null, colorID, ropeLock, explosionCountdown, place, new Vector3(ID * 0.4f - 0.75f, 0, 2.11f));
        rope.SetPluggedAbs();
        Added();
        // With a new hanger it is another one.
        _ropes[ID].LayStraight(_ropes.Count - 1);
    }

    /// <summary>The editor has added a rope.</summary>
    protected virtual void Added() => RestPosition();

    public void RemoveRope(int ID)
    {
        Rope rope = _ropes[ID];
        // Another plug may have come in the moment in which it was free.
        if (rope.curPlugPlace.curRopePlugger == rope.ropePlugger) rope.curPlugPlace.curRopePlugger = null;
        // End only switches the object off and destroys it, so the place is released above and the
        // entry dropped below.
        End(rope);
        _ropes.Remove(ID);
    }

    /// <summary>None when it has gone.</summary>
    public Rope GetRope(int ID) => _ropes.GetValueOrDefault(ID);
    /// <summary>
    /// Unlike GetRope, this throws for an ID that has gone.
    /// </summary>
    public int GetRopeColorID(int ID) => _ropes[ID].colorID;

    /// <summary>Where so many ropes hang.</summary>
    protected virtual List<PosInfo> rows => GameConfig.RopePosInfo;

    public void RestPosition()
    {
        Rope[] all = [.. Enumerable.Range(0, Most).Where(_ropes.ContainsKey).Select(i => _ropes[i])];
        // The row depends on the number of ropes, not on their IDs: ropes 1 and 3 alone hang at x
        // -0.2 and 0.2. With no ropes the loop does not run, so the index -1 is never read.
        foreach ((int i, Rope rope) in all.Index()) rope.transform.localPosition = rows[all.Length - 1].vector3s[i];
        // Comes after the move, since a rope's restored plug position must not be shifted by it
        // again.
        foreach (Rope rope in _ropes.Values) rope.SetPluggedAbs();
    }

    public void SetLocks(List<int> LockIndexs, int keyIndex)
    {
        // Each ID must exist. With keyIndex 2 and the list 0 and 1, ropes 0 and 1 stay locked
        // until SetFree runs on rope 2, which reads the same list.
        foreach (int index in LockIndexs) _ropes[index].SetLocked();
        _ropes[keyIndex].SetLocked(LockIndexs);
    }

    public void ClearLocks()
    {
        foreach (Rope rope in _ropes.Values)
        {
            rope.SetUnLocked();
            // SetUnLocked clears the lock's data and the nut's look but leaves the key showing.
            rope.Key.SetActive(false);
        }
        LockManager.instance.Init();
    }

    /// <summary>Lets the editor's ray find ropes.</summary>
    public void DeleteRopeStatus()
    {
        foreach (Rope rope in _ropes.Values)
        {
            GameObject body = rope.ropeActor.gameObject;
            var skin = body.AddCompIfNull<MeshCollider>();
            // Takes the mesh as it is at this call, so a rope that has moved since needs another
            // call.
            skin.mesh = body.GetComponent<MeshRenderer>().sharedMesh;
            skin.enabled = true;
        }
    }

    public void RestDeleteRopeStatus()
    {
        // The collider is only disabled, and DeleteRopeStatus enables it again.
        foreach (Rope rope in _ropes.Values)
            if (rope.ropeActor.TryGetComponent(out MeshCollider skin)) skin.enabled = false;
    }
}
