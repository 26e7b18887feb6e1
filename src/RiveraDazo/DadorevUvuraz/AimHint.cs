namespace DadorevUvurazEnter;

/// <summary>Brings the hint's hand to bubbles that the next shot can pop.</summary>
public class AimHint : Component
{
    public override void Update()
    {
        Ball shot = mainscript.Instance.lauchingBall;
        if (shot == null || Square.waitForAnim) return;
        Ball goal = null;
        foreach (Ball ball in shot.FindBallsByColor(shot.ItemKind.color))
        {
            int alike = ball.nearBalls.Count(near => near != null && near.ItemKind.color == ball.ItemKind.color);
            // A cub first, else the lowest.
            if (alike > 0 && (goal == null || Worth(ball) > Worth(goal))) goal = ball;
        }
        if (goal != null) transform.position = new Vector3(goal.transform.position.x, goal.transform.position.y, transform.position.z);
    }

    static float Worth(Ball ball) => (ball.isTarget ? 100 : 0) - ball.transform.position.y;
}
