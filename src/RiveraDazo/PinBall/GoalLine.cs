namespace PinBall;

/// <summary>A goal line flashes, and its sign beats faster, the nearer the plate comes.</summary>
public class GoalLine : Component
{
    /// <summary>Metres from which on it feels the plate.</summary>
    const float Felt = 2.2f;

    public MeshRenderer line;
    public Transform sign;
    float beat;
    bool isCrossed;

    public override void LateUpdate()
    {
        if (isCrossed) return;
        float left = Math.Abs(transform.position.z - GameManager.Instance.CurMap.PushPlate.position.z);
        float near = Maths.Clamp01((Felt - left) / (Felt - (float)PushPlate.Reached));
        beat += Clock.deltaTime * (3 + 12 * near);
        sign.localScale = Vector3.one * (1 + 0.2f * near + 0.1f * MathF.Sin(beat));
        line.material.SetFloat("_Near", near);
    }

    /// <summary>Its sign jumps at the one who won.</summary>
    public void Cross()
    {
        isCrossed = true;
        line.material.SetFloat("_Near", 0);
        sign.TweenScale(1.4f, 0.5f).Ease(Ease.BackOut);
        sign.TweenLocalPosition(sign.localPosition + new Vector3(0, 2, 0.5f), 0.5f);
    }
}
