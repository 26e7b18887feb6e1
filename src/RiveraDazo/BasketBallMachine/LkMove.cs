namespace BasketBallMachine;

/// <summary>The hoop's ways of moving, one after the other.</summary>
[Serializable]
public class LkMove
{
    public float[] moveSpeed = [];
    public string[] animName = [];

    /// <summary>Seconds of each.</summary>
    public float[] animTime = [];
}
