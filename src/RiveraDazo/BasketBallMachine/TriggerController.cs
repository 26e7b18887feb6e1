/*
 * Turns gate contacts into points: each gate marks the ball that enters, and the one that
 * completes the pair pays out. Sounds and effects come first, then GamePanel adds the points, and
 * CheckScore decides whether the match is won.
 */
namespace BasketBallMachine;

/// <summary>One of two gates in the hoop; a ball that has passed both has scored.</summary>
public class TriggerController : Component
{
    public E_Enter enterNum;
    public Animator basketballMachine;
    int socre;

    public override void OnTriggerEnter(Collider other)
    {
        GameManager match = GameManager.Instance;
        if (match.levelEnter.isGameOver() || match.state == E_GameState.end || other.tag != "Ball") return;
        BallController ball = other.GetComponent<BallController>();
        // The flags sit on the ball and not on the gate, so each gate sees both, and their order
        // doesn't matter.
        if (enterNum == E_Enter.Second) ball.flag_enterSecondTrigger = true;
        else ball.flag_enterFirstTrigger = true;
        if (!ball.flag_enterFirstTrigger || !ball.flag_enterSecondTrigger || !ball.isFirstEnter) return;
        // Without this, touching a gate again would pay a second time.
        ball.isFirstEnter = false;
        basketballMachine.SetTrigger("enter");
        AudioManager.Instance.PlayOneceMusic(1);
        LightController.Instance.LightFlash();
        Crowd.Instance.Cheer();
        Body body = other.GetComponent<Body>();
        // Takes away the sideways speed, so the ball falls on without drifting to the side.
        body.velocity = new Vector3(0, body.velocity.y, body.velocity.z);
        socre = ball.ballScore;
        AudioManager.Instance.PlayOneceMusic(socre == 3 ? 4 : 3);
        if (socre == 3)
        {
            // The hoop moves, and the effect doesn't move with it.
            match.enterEffect.transform.position = LKController.Instance.LkPos.position;
            match.enterEffect.Play();
        }
        GamePanel.Instance.InstantiateText(socre);
        GamePanel.Instance.UpdateSocre(socre);
        // Only after UpdateSocre, as it compares the new total.
        match.CheckScore();
    }
}
