namespace DadorevUvurazEnter;

/// <summary>Brings the hint's hand to bubbles that the next shot can pop.</summary>
public class AimHint : Component
{
    public GameObject hand;

    public override void Update()
    {
        Ball shot = mainscript.Instance.lauchingBall, goal = null;
        if (shot != null && !Square.waitForAnim && Input.touchCount == 0)
            foreach (Ball ball in shot.FindBallsByColor(shot.ItemKind.color))
                // Two that touch, for the shot is the third. A cub first, else the lowest.
                if (ball.nearBalls.Exists(near => near != null && near.ItemKind.color == ball.ItemKind.color) && (goal == null || Worth(ball) > Worth(goal))) goal = ball;
        hand.SetActive(goal != null);
        if (goal != null) transform.position = new Vector3(goal.transform.position.x, goal.transform.position.y, transform.position.z);
    }

    static float Worth(Ball ball) => (ball.isTarget ? 100 : 0) - ball.transform.position.y;
}
