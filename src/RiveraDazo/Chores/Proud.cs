namespace Chores;

/// <summary>A thing that is glad to be clean: light runs over it, and it hops.</summary>
public class Proud : Component
{
    const float GleamSeconds = 0.9f, HopSeconds = 0.6f;

    public MeshRenderer shown;

    public override void Awake() => EventManager.Instance.AddListener(EventDefine.Win, Gleam);
    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Win, Gleam);

    void Gleam()
    {
        if (!isActiveAndEnabled) return;
        Material material = shown.sharedMaterial;
        Tweens.To(() => 0f, share => material.SetFloat("_Gleam", share), 1, GleamSeconds).TiedTo(this);
        transform.PunchScale(new Vector3(0.1f, 0.14f, 0.1f), HopSeconds, 4);
    }
}
