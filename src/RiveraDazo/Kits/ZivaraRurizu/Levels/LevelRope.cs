/*
 * Carries one rope of a saved level. LevelsManager.Snapshot fills it from a rope on the board, and
 * LoadRopes makes a rope from it again.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

[Serializable]
public class LevelRope
{
    public int ID;

    /// <summary>Without one it is laid straight.</summary>
    public ActorState actorState;
    /// <summary>
    /// pluggerID names the plug place the rope hangs from, by that place's ID.
    /// </summary>
    public int colorID, pluggerID;
    public RopeLock ropeLock;
    public int explosionCountdown = -1;
    public Vector3 pos;

    public LevelRope() { }

    public LevelRope(int ID, ActorState actorState, int colorID, int pluggerID, RopeLock ropeLock, int explosionCountdown, float x, float y, float z) =>
        (this.ID, this.actorState, this.colorID, this.pluggerID, this.ropeLock, this.explosionCountdown, pos) = (ID, actorState, colorID, pluggerID, ropeLock, explosionCountdown, new Vector3(x, y, z));
}
