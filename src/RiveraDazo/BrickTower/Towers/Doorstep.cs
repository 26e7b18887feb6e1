namespace BrickTower;

/// <summary>The plate round a tower of the player. It lights up and beats as long as he is near with bricks: they are taken only there.</summary>
public class Doorstep : Component
{
    /// <summary>The plate grows by this share, so many times in a second.</summary>
    const float Pulse = 0.14f, Beat = 1.5f;

    static readonly Color pale = new(1, 1, 1, 0.44f), bright = new(1, 1, 1, 0.85f);

    Tower tower;

    public override void Awake() => tower = transform.parent.parent.GetComponentInChildren<Tower>();

    public override void LateUpdate()
    {
        PlayerManager player = TempGameManager.Instance.player;
        bool calls = player.CurrBrickNum > 0 && tower.GetBrick is null && !player.gameFinished && (player.transform.position - transform.position).magnitude < HomeSign.Near;
        GetComponent<SpriteRenderer>().color = calls ? bright : pale;
        transform.localScale = Vector3.one * (calls ? 1 + Pulse * MathF.Abs(MathF.Sin(Clock.time * Beat * MathF.PI)) : 1);
    }
}
