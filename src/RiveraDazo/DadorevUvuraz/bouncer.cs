namespace DadorevUvurazEnter;

/// <summary>Moves a bubble between the places where it waits, and helps to find its group.</summary>
public class bouncer : Component
{
    public bool isPaused;

    /// <summary>How far the row of its cell is shifted.</summary>
    public float offset;

    static mainscript main => mainscript.Instance;

    public void bounceToCatapult(Vector3 pos)
    {
        float seconds = GameEvent.Instance.GameStatus == GameState.WinProccess ? 1e-05f : 0.3f;
        transform.TweenPosition(pos, seconds).Ease(Ease.Linear).OnEnd(newBall);
    }

    void newBall()
    {
        GetComponent<Ball>().newBall = true;
        Square.waitForAnim = false;
        main.boxCatapult.CheckAimBoost();
    }

    /// <summary>Adds all that touch this bubble, have its colour, and so on from each of them.</summary>
    public void checkNextNearestColor(List<Ball> group, int counter)
    {
        Ball own = GetComponent<Ball>();
        foreach (Ball ball in Ball.Within(transform.position, 1, toMiddle: true))
        {
            if (ball.Destroyed || ball.ItemKind.color != own.ItemKind.color || !ball.isMatched || group.Contains(ball)) continue;
            group.Add(ball);
            ball.GetComponent<bouncer>().checkNextNearestColor(group, counter + 1);
        }
    }

    public override void Update()
    {
        // A falling bubble that missed the pots.
        if (transform.position.y < -7) Destroy(gameObject);
    }
}
