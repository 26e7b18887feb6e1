namespace RuduvOdururoEnter.Constants;

/// <summary>A level's road.</summary>
[Serializable]
public class BulletNumInfo
{
    public string id;

    /// <summary>For each stretch between two save points.</summary>
    public List<int> bulletNum = new();

    /// <summary>The gun that the level asks for.</summary>
    public int gunLv;

    /// <summary>1 for a road with a boss.</summary>
    public int isBoss;
}
