namespace DovoriDozezoriEnter;

public class GhostEffect : RiveraDazo.Kits.AfterImages
{
    /// <summary>Kept: with its own picture only what does not bend is shown, a weapon say.</summary>
    protected override bool bendsWithPicture => false;

    /// <summary>Only those that it was told of.</summary>
    protected override IEnumerable<SkinnedMeshRenderer> FindSkins() => [];

    public void McachedSkinnedMeshRenderer(SkinnedMeshRenderer renderer) => m_SkinnedMeshRendererList = [renderer];
}
