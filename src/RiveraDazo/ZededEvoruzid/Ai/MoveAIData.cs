namespace ZizedOzoziru.QoppGame;

/// <summary>Runs from place to place.</summary>
[Serializable]
public class MoveAIData
{
    public Vector3 center;

    /// <summary>From where it first stood.</summary>
    public List<Vector3> moveList = new();

    /// <summary>Seconds that it stands, and that a run takes.</summary>
    public float spaceTime, runTime;
    public Ease easeType;
}
