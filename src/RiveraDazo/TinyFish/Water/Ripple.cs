namespace RiveraDazo.TinyFish;

/// <summary>The ring that a tap leaves. It ends by itself.</summary>
public class Ripple : Component
{
    public SpriteRenderer mSpriteRenderer;

    public override void Awake()
    {
        mSpriteRenderer = GetComponent<SpriteRenderer>();
        ShaderRecover(gameObject);
    }

    public override void Start()
    {
        Material ring = mSpriteRenderer.material;
        ring.SetFloat("_StartTime", Clock.timeSinceSceneLoaded);
        float seconds = ring.GetFloat("_AnimationTime");
        Destroy(gameObject, seconds - seconds * ring.GetFloat("_StartWidth"));
    }

    /// <summary>Finds the shaders of an object and all below it again, by their names.</summary>
    public void ShaderRecover(GameObject dressed)
    {
        foreach (Renderer part in dressed.GetComponentsInChildren<Renderer>(true))
            if (part.sharedMaterial != null && Shader.Find(part.sharedMaterial.shader.name).Exists(out Shader found)) part.sharedMaterial.shader = found;
    }

    /// <summary>Does nothing. (The name is fixed.)</summary>
    public void unenbaleTrigger() { }
    public override void OnTriggerEnter2D(Collider2D other) { }
}
