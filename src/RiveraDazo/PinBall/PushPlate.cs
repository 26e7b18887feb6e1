namespace PinBall;

/// <summary>Each ball pushes it a step; near a goal line the match is decided.</summary>
public class PushPlate : Component
{
    const double Reached = 0.8;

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
        GetComponent<MeshRenderer>().material.color = Color.Lerp(Color.white, Palette.Get("red"), (GameManager.Instance.Haste - 1) / 2);
        if (Math.Abs((double)transform.position.z - owner.Target.position.z) > Reached) ball.OnTriggerPushPlate();
        else if (isOwn) GameManager.Instance.Success(true);
        else GameManager.Instance.Fail(true);
    }
}
