namespace BokraXueRen;

/// <summary>A copy that the pool has lent, or keeps.</summary>
public class PoolObj
{
    public GameObject obj;

    /// <summary>The time of the game at which it goes back; -1: never by itself.</summary>
    public float endtime;

    /// <summary>Called when it goes back.</summary>
    public Action callback;
}
