namespace DrawBallWay;

/// <summary>While the ball rolls and nobody draws, or the road leaves it out or stops it, a sign under it says where a road has to begin.</summary>
public class TouchSign : Component
{
    /// <summary>Metres below the ball.</summary>
    const float Below = 2.2f;

    /// <summary>Seconds that the ball may fly without a road below.</summary>
    const float Flight = 0.25f;

    /// <summary>Seconds that it may stand before a road that is too steep, and metres a second that count as standing.</summary>
    const float Rest = 1, Slow = 0.3f;

    [Stored("ball")] Transform ball;
    [Stored("sign")] GameObject sign;
    float flown, rested;

    public override void LateUpdate()
    {
        bool isRolling = LevelEnter.Instance.BattleState == LevelEnter.EBattleState.Battling;
        flown = isRolling && !HasRoad() ? flown + Clock.deltaTime : 0;
        rested = isRolling && ball.GetComponent<Body2D>().velocity.magnitude < Slow ? rested + Clock.deltaTime : 0;
        bool isShown = isRolling && (flown > Flight || rested > Rest || !InGameUI.Instance.Drawing.IsTouchOverFrame);
        sign.SetActive(isShown);
        if (isShown) sign.transform.position = ball.position + Vector3.down * Below;
    }

    bool HasRoad() => Physics2D.RaycastAll(ball.position, Vector2.down, triggers: false).Any(hit => hit.collider.tag == "Road");
}
