namespace ZizedOzoziru.QoppGame;

/// <summary>Leaps onto the nearest tree, and back.</summary>
[Serializable]
public class TreeAIData
{
    /// <summary>Seconds that a leap takes, and that he sits there.</summary>
    public float jumpTime, treeTime;
    public string showEffect = "";
}
