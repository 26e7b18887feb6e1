/*
 * Turns an arrow, once StandBeside has placed it clear of the target's radius, so its up side
 * points back at the target.
 */
namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>An arrow that points at the target.</summary>
public class TutorialModule_Arrow<C> : TutorialModule<C> where C : ICopy
{
    const float Margin = 0.05f;

    public Animator animation;

    public void SetTarget(Vector2 uvPos, float size) => transform.rotation = Rotation.LookRotation(Vector3.forward, -StandBeside(uvPos, size + Margin));
}
