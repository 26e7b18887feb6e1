namespace YebMultiMaze;

/// <summary>The first balls of a level appear here.</summary>
public class BallSpawner : Component
{
    public override void Start() => BallFac.Instance.BeginBornBall(transform, GameMgr.Instance.initBallNum);
}
