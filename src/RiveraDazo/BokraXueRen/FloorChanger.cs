namespace BokraXueRen;

/// <summary>Lets an enemy leap to another floor from time to time.</summary>
public class FloorChanger : Component
{
    /// <summary>Seconds from one leap to the next.</summary>
    public float seconds = 3;

    EnemyMove move;
    float next;

    public override void Awake() => move = GetComponent<EnemyMove>();

    public override void OnEnable() => next = Clock.time + seconds;

    public override void FixedUpdate()
    {
        if (Clock.time < next || move.isLeaping) return;
        next = Clock.time + seconds;
        if (Chance.Range(0, 2) == 0) move.MoveUp();
        else move.MoveDown();
    }
}
