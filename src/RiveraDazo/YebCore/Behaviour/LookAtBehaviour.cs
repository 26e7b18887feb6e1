/*
 * Turns its object anew in each frame, so it keeps facing a target that moves.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Faces its target.</summary>
public class LookAtBehaviour : Component
{
    public Transform m_target;

    /// <summary>
    /// Needs an object that is not null, as its transform is read at once.
    /// </summary>
    public void SetLookTarget(GameObject go) => m_target = go.transform;
    public void SetLookTarget(Transform target) => m_target = target;

    public override void Update() => transform.LookAt(m_target);
}
