using static TransRun.GameDefine;

namespace TransRun;

/// <summary>After a lost race the camera beside it goes to the end, where a rival was first, so that one sees why.</summary>
public class WinnerView : Component
{
    /// <summary>A share of the way in a second.</summary>
    const float Pace = 5;

    Vector3 offset;
    Vector3? end;

    public override void LateUpdate()
    {
        WorldManager world = WorldManager.Instance;
        if (world.Player == null || world.Player.IsComplete) return;
        if (world.CurGameState != EGameState.Over) (offset, end) = (transform.position - world.Player.transform.position, null);
        else if ((end ??= world.FirstRival) is { } place) transform.position = Vector3.Lerp(transform.position, (place + offset) with { x = transform.position.x }, Clock.deltaTime * Pace);
    }
}
