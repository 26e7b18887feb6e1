namespace DrawBallWay;

/// <summary>While the ball rolls and nobody draws, a sign under it says where the next road begins.</summary>
public class TouchSign : Component
{
    /// <summary>Metres below the ball.</summary>
    const float Below = 2.2f;

    [Stored("ball")] Transform ball;
    [Stored("sign")] GameObject sign;

    public override void LateUpdate()
    {
        bool isIdle = LevelEnter.Instance.BattleState == LevelEnter.EBattleState.Battling && !InGameUI.Instance.Drawing.IsTouchOverFrame;
        sign.SetActive(isIdle);
        if (isIdle) sign.transform.position = ball.position + Vector3.down * Below;
    }
}
