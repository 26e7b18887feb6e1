using System.Collections;

namespace YebEscapeAscension;

/// <summary>The face that goes with the attempt, and legs that kick on the way.</summary>
public class Mood : Component, IBattleStateListener
{
    /// <summary>How hard it kicks, and how often in a second.</summary>
    const float Kick = 0.7f, Pace = 2.2f;

    /// <summary>How far from its middle one still lies safely, and the seconds in which others are lifted.</summary>
    const float Edge = 0.9f, Lifting = 0.5f;

    /// <summary>Seconds that it lies there, and in which it gets up; then it hops for joy, so high and so long each time.</summary>
    const float Lying = 0.45f, Rising = 0.3f, Hop = 0.4f, HopSeconds = 0.17f;

    /// <summary>From the bed's place up to where one stands.</summary>
    const float BedHeight = 0.5f;

    public GameObject calm, afraid, glad, hurt;
    public Body[] legs = [];

    /// <summary>A bed that waits while somebody lands.</summary>
    MoveYoyo swimming;
    Tween hopping;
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

    /// <summary>It lies beside its goal and kicks no more.</summary>
    public void GiveUp()
    {
        isRunning = false;
        Show(hurt);
    }

    public void OnBattleResult(bool isWin)
    {
        isRunning = false;
        Show(isWin ? glad : hurt);
        if (isWin) StartTask(Rejoice());
    }

    IEnumerator Rejoice()
    {
        Transform bed = WorldManager.Instance.GetComponentInChildren<Destination>().transform;
        yield return StartTask(Land(bed));
        yield return Wait.Seconds(Lying);
        RoleBehaviour role = GetComponent<RoleBehaviour>();
        role.StandUp(bed.position + Vector3.up * BedHeight, Rising);
        yield return Wait.Seconds(Rising);
        hopping = transform.TweenPosition(transform.position + Vector3.up * Hop, HopSeconds).Ease(Ease.QuadOut).Loop(-1, backAndForth: true);
    }

    /// <summary>Nobody bounces off the bed, and who touched no more than its edge is lifted onto it.</summary>
    IEnumerator Land(Transform bed)
    {
        swimming = bed.GetComponent<MoveYoyo>();
        if (swimming != null) swimming.enabled = false;
        Body[] bodies = GetComponentsInChildren<Body>();
        Vector3 from = bodies[0].position, to = bed.position + Vector3.up * 1.1f;
        foreach (Body body in bodies) body.velocity = new Vector3((to.x - from.x) * 1.5f, body.velocity.y * 0.5f, 0);
        if (Math.Abs(to.x - from.x) < Edge && from.y > to.y - Edge / 2) yield break;

        foreach (Body body in bodies) body.hasContacts = false;
        bodies[0].isKinematic = true;
        for (float t = 0; t < Lifting; t += Clock.fixedDeltaTime)
        {
            bodies[0].MoveTo(Vector3.Lerp(from, to, t / Lifting) + Vector3.up * MathF.Sin(t / Lifting * MathF.PI));
            yield return Wait.PhysicsStep;
        }
        foreach (Body body in bodies) body.hasContacts = true;
        bodies[0].isKinematic = false;
    }

    public void OnResetBattle(float t)
    {
        StopTasks();
        hopping?.Stop();
        if (swimming != null) swimming.enabled = true;
        isRunning = false;
        Show(calm);
    }
}
