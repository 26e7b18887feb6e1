/*
 * Destroys its own object 1.5 seconds after Start, by delayed call.
 */
namespace RuduvOdururoEnter;

public class DestroyParticle : Component
{
    public override void Start() => CallLater(nameof(Hide), 1.5f);

    public void Hide() => Destroy(gameObject);
}
