/*
 * Swaps a block for a pooled effect when a drill hits it, and leaves the block inactive for
 * RoadManager to wake when it is placed again.
 */
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Something that a drill breaks.</summary>
public class BlockItem : Component
{
    const float EffectSeconds = 2;

    public EBlockType mBlockType;

    public EBlockType CurBlockType => mBlockType;

    public void PlayBrokenEffect()
    {
        GameObject effect = PrefabPoolManager.Instance.Get(mBlockType == EBlockType.WoodBox ? PREFAB_KEY_FX_BROKEN_WOOD_BOX : PREFAB_KEY_FX_BROKEN_ROCK);
        // Hung beside the block, since a child would vanish with it below.
        effect.transform.SetParent(transform.parent);
        effect.transform.position = transform.position;
        PrefabPoolManager.Instance.Recycle(effect, EffectSeconds);
        gameObject.SetActive(false);
    }
}
