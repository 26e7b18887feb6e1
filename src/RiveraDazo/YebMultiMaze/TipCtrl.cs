namespace YebMultiMaze;

/// <summary>The hint: a hand that goes to and fro on an arc around the maze.</summary>
public class TipCtrl : Component
{
    public float radius = 200;

    /// <summary>The middle of the arc.</summary>
    public Transform point;

    /// <summary>In degrees.</summary>
    public float minAngle = -90, maxAngle;

    /// <summary>Seconds from one end to the other.</summary>
    public float time = 1;

    /// <summary>The finger. (The name is fixed.)</summary>
    public Transform fingerTram;
    Tween m_tween;

    public override void OnEnable()
    {
        Place(minAngle);
        float angle = minAngle;
        m_tween = Tweens.To(() => angle, v => Place(angle = v), maxAngle, time).Ease(Ease.Linear).Loop(-1, backAndForth: true).TiedTo(gameObject);
    }

    public override void OnDisable() => m_tween.Stop();

    void Place(float degrees)
    {
        float a = degrees * MathF.PI / 180;
        fingerTram.localPosition = point.localPosition + new Vector3(MathF.Cos(a), MathF.Sin(a)) * radius;
    }
}
