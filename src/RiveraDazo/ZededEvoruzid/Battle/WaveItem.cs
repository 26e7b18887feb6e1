namespace ZizedOzoziru.QoppGame;

/// <summary>The layout of a level.</summary>
[Serializable]
public class WaveItem
{
    public int battleId, wave;
    public Vector3 fixedPoint, cameraPoint;

    /// <summary>The first places the first target, and so on. Only place, angles, <see cref="TargetItem.showType"/> and <see cref="TargetItem.delayTime"/> count.</summary>
    public List<TargetItem> targetList = new();
}
