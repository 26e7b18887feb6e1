/*
 * Plays once each time the object is enabled: the text starts white, moves by animTarget while it
 * fades, and then the object switches itself off. Disabling stops the tweens, so that a reused
 * object starts afresh.
 */
namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>A score that rises, fades, and goes back to the pool.</summary>
public class ScoreAnimation : Component
{
    public TextMesh textmesh;
    public float time = 1;
    public Vector3 animTarget = new(0, 1, 0);

    public override void OnEnable()
    {
        Color white = Color.white, clear = new(1, 1, 1, 0);
        textmesh.color = white;
        // The goal is relative to the present place, so the object must be placed before it is
        // enabled.
        transform.TweenPosition(transform.position + animTarget, time).OnEnd(() => gameObject.SetActive(false));
        Tweens.To(() => textmesh.color, color => textmesh.color = color, clear, time).TiedTo(transform);
    }

    public override void OnDisable() => Tweens.Stop(transform);
}
