namespace ZizedOzoziru.QoppGame;

/// <summary>Vanishes, and comes back elsewhere.</summary>
[Serializable]
public class FlashAIData
{
    public Vector3 center;

    /// <summary>From where it first stood.</summary>
    public List<Vector3> flashVecList = new();

    /// <summary>Seconds in sight, and out of it.</summary>
    public float spaceTime, runTime;

    /// <summary>Templates.</summary>
    public string hideEffect = "", showEffect = "";
}
