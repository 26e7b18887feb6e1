namespace PinBall;

/// <summary>Each ball pushes it a step; near a goal line the match is decided.</summary>
public class PushPlate : Component
{
    /// <summary>Metres before a goal line at which the match is decided.</summary>
    internal const double Reached = 0.8;

    /// <summary>Metres from the middle at which it begins to tremble, and at which it does so most.</summary>
    const float Afraid = 1.7f, Terrified = 2.8f;

    /// <summary>So far behind a goal it comes to rest in the end.</summary>
    const float Beyond = 0.45f;

    public override void LateUpdate()
    {
        if (GameManager.Instance.State != GameState.Playing) return;
        float fear = Maths.Clamp01((Math.Abs(transform.position.z) - Afraid) / (Terrified - Afraid));
        transform.eulerAngles = new Vector3(0, fear * 0.9f * MathF.Sin(GameManager.Instance.played * 50), 0);
    }

    /// <summary>The last push carries it over the line.</summary>
    void Cross(Transform goal)
    {
        transform.eulerAngles = Vector3.zero;
        transform.TweenLocalPosition(new Vector3(0, 0, goal.position.z + Math.Sign(goal.position.z) * Beyond), 0.55f).Ease(Ease.BackOut);
        goal.GetComponent<GoalLine>().Cross();
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (GameManager.Instance.State != GameState.Playing || other.gameObject.layer != LayerDefine.LAYER_BALL) return;
        var ball = other.GetComponent<Ball>();
        BasePlayer owner = ball.Player;
        bool isOwn = owner.playerType == PlayerType.Real;
        ball.PlayPushAudio();
        transform.position += Vector3.forward * (isOwn ? ball.PushDistance : -ball.PushDistance);
        PinBallEnter match = PinBallEnter.Instance;
        if (isOwn) match.reached = Math.Max(match.reached, (int)(match.goal * transform.position.z / (owner.Target.position.z - Reached)));
        // It glows as the balls grow stronger.
        GetComponent<MeshRenderer>().material.color = Color.Lerp(Color.white, Palette.Get("orange"), (GameManager.Instance.Haste - 1) / 2);
        if (Math.Abs((double)transform.position.z - owner.Target.position.z) > Reached)
        {
            ball.OnTriggerPushPlate();
            return;
        }
        Cross(owner.Target);
        if (isOwn) GameManager.Instance.Success(true);
        else GameManager.Instance.Fail(true);
    }
}
