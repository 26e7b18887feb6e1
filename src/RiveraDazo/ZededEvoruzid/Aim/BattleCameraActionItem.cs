namespace ZizedOzoziru.QoppGame;

/// <summary>One movement of the camera.</summary>
public class BattleCameraActionItem
{
    /// <summary>A field of view stands in x.</summary>
    public Vector4 startValue, endValue;
    public BattlePositionType relativeType;

    /// <summary>Seconds.</summary>
    public float delay, duration;
    public BattleCameraActionType actionType;

    /// <summary>A number of <see cref="Ease"/>.</summary>
    public int easeType;
    public string uuid = "";

    /// <summary>How far it has come, from 0 to 1, and its value there.</summary>
    public float progress;
    public Vector4 curValue;

    /// <summary>While it runs.</summary>
    public Tween tweener;

    /// <summary>Of a shake.</summary>
    public float amplitude;
    public Vector3 offset, lastOffset;
    public bool bFocusForAround;

    public void InitUUId() => uuid = Guid.NewGuid().ToString();
}
