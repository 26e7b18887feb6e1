namespace CastleRaid;

/// <summary>Moves its object up and down.</summary>
public class PingPangMoveEffect : Component
{
    public bool playToogle = true;

    /// <summary>Pixels a second.</summary>
    public float speed;

    /// <summary>Only their heights count.</summary>
    public Vector2 minVector, maxVector;

    /// <summary>On its way up. (The name is fixed.)</summary>
    public bool moveLeft;
    public bool startToMax;
    public Vector2 selfPos, nextPos;

    public override void Update()
    {
        float height = transform.localPosition.y;
        if (moveLeft ? height >= maxVector.y : height <= minVector.y) moveLeft = !moveLeft;
        transform.localPosition += new Vector3(0, (moveLeft ? speed : -speed) * Clock.deltaTime, 0);
    }
}
