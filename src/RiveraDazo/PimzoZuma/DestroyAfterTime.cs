/*
 * Destroys its object a set number of seconds after Start.
 */
namespace vuskPimzoZadiEnter;

public class DestroyAfterTime : Component
{
    public float time = 2;

    public override void Start() => Destroy(gameObject, time);
}
