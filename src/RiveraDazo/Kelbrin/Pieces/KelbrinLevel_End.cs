using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The ground of the water, where all ends that missed the cups.</summary>
public class KelbrinLevel_End : KelbrinLevel_Base
{
    [NotStored] public Material mat;
    public Kelbrin_SubTrigger subTrigger;

    public override void Start() => subTrigger.onCollisionEnter.AddListener(collision =>
    {
        if (!VorqGame.Running) return;
        if (collision.gameObject.TryGetComponent(out KelbrinLevel_Coin coin)) Managers.level.DestoryCoin(coin);
        else if (collision.gameObject.TryGetComponent(out KelbrinLevel_Bomb bomb)) bomb.OnFunc();
    });

    /// <summary>The picture of the ground.</summary>
    public void SetTexture(Texture tex)
    {
        mat = GetComponentInChildren<MeshRenderer>().material;
        mat.SetTexture("_MainTex", tex);
    }
}
