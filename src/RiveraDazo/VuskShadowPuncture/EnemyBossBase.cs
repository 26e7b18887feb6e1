/*
 * Gives bosses their hit effect and grey death material, and spares renderers with "blood_" in
 * their names.
 */
namespace VuskShadowPuncture;

public partial class EnemyBossBase
{
    public ParticleSystem hittedEffect;

    protected override Material deadMat => RiveraDazo.Kits.Teleport.EnemyReferenceList.Instance.grayMat;
    protected override void Bleed() => hittedEffect.Play();
    protected override bool Spares(Renderer drawn) => drawn.name.Contains("blood_");
}
