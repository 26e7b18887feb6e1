namespace vuskDaroRavuve.Scripts;

/// <summary>The model: a body, and an arm that carries a bar with the blade.</summary>
public class Harvester : Component
{
    [NotStored] public Transform body, rod, scissorShelf, scissor;
    [NotStored] public ScissorShelf m_ScissorShelf;

    /// <summary>Adds what the model lacks.</summary>
    public override void Awake()
    {
        (body, rod) = (transform.Find("Body"), transform.Find("Rod"));
        scissorShelf = rod.Find("ScissorShelf");
        scissor = scissorShelf.Find("Scissor");
        SceneUtil.SafeGetComponent<Scissor>(scissor);
        m_ScissorShelf = SceneUtil.SafeGetComponent<ScissorShelf>(scissorShelf);
    }
}
