namespace BallSmash;

/// <summary>Says what a lesson waits for while time stands: that the finger lets go, and then that it comes back.</summary>
public class FingerCard : Component
{
    [Stored("lift")] GameObject lift;
    [Stored("press")] GameObject press;

    public override void OnEnable() => Update();

    public override void Update()
    {
        bool isHeld = Game.Instance.m_ballMover.m_pressed;
        lift.SetActive(isHeld);
        press.SetActive(!isHeld);
    }
}
