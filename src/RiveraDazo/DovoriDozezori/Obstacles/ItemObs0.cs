namespace DovoriDozezoriEnter;

/// <summary>A saw that runs to and fro.</summary>
[Serializable]
public class ItemObs0
{
    public bool moveBool = true;
    public GameObject endObj;
    public float moveSpeed = 5, rotateSpeed = 10;

    /// <summary>Clockwise, seen from above.</summary>
    public bool direction = true;
}
