namespace YebEscapeAscension;

/// <summary>The face that goes with the attempt, and legs that kick on the way.</summary>
public class Mood : Component, IBattleStateListener
{
    /// <summary>How hard it kicks, and how often in a second.</summary>
    const float Kick = 5, Pace = 2.2f;

    /// <summary>What is left of the sideways speed.</summary>
    const float Caught = 0.2f;

    public GameObject calm, afraid, glad, hurt;
    public Body[] legs = [];

    bool isRunning;
    float time;

    void Show(GameObject face)
    {
        foreach (GameObject one in new[] { calm, afraid, glad, hurt }) one.SetActive(one == face);
    }

    public override void FixedUpdate()
    {
        if (!isRunning) return;
        time += Clock.fixedDeltaTime;
        for (int i = 0; i < legs.Length; i++)
            if (!legs[i].isKinematic) legs[i].AddTorque(new Vector3(0, 0, Kick * MathF.Sin((time * Pace + i * 0.5f) * MathF.Tau)));
    }

    public void OnStartDraw() => Show(calm);

    public void OnStartRun()
    {
        (isRunning, time) = (true, 0);
        Show(afraid);
    }

    public void OnBattleResult(bool isWin)
    {
        isRunning = false;
        Show(isWin ? glad : hurt);
        if (!isWin) return;
        // The bed catches whoever comes along too fast to stay on it.
        foreach (Body body in GetComponentsInChildren<Body>()) body.velocity = Vector3.Scale(body.velocity, new Vector3(Caught, 1, 1));
    }

    public void OnResetBattle(float t)
    {
        isRunning = false;
        Show(calm);
    }
}
