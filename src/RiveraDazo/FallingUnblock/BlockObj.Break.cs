/*
 * Breaks a block in stages. `DestroyBlock` takes it out of its line and starts
 * `EffectDestroyBlock`, which chooses by `boosterType` what comes before the break, then takes the
 * block off the board list and has its object removed 1.5 seconds later. The break itself is
 * `AddEffectBroken`: cracks first, then pieces in place of the body. A sword's blocks reach it
 * through `Update`, when the sword is near, and the others straight from the task.
 */
using System.Collections;
using BoosterType = FallingUnblock.BoosterController.BoosterType;

namespace FallingUnblock;

/// <summary>How a block goes.</summary>
public partial class BlockObj
{
    /// <summary>The rainbow's glow, and the smoke of a lost game. (The names are fixed: templates use them.)</summary>
    public GameObject fx_xg, fx_yanwu;
    public ParticleSystem fx_block_broken, fx_broken_chain, fx_broken_same_color, fx_block_connect_special, fx_block_special;

    /// <summary>A picture over the body, which shows that it is about to break.</summary>
    public GameObject fx_block_crack;
    public List<ParticleSystem> lightingTrail = new();

    /// <summary>Of its pieces, of its glow, and of the cracks.</summary>
    public List<Material> mats = new(), mats_xg = new(), matCracks = new();

    /// <summary>What breaks it.</summary>
    public BoosterType boosterType;

    /// <summary>A sword on its way; the block breaks when that is near.</summary>
    public GameObject swordTarget;

    void CollectMaterials()
    {
        // Hidden children are searched too, since the glow and the cracks are switched on only
        // when the block breaks.
        static List<Material> Of(GameObject effect) => [.. effect.GetComponentsInChildren<Renderer>(inactiveToo: true).Select(renderer => renderer.material)];
        (mats, mats_xg, matCracks) = (Of(fx_block_broken.gameObject), Of(fx_xg), Of(fx_block_crack));
    }

    public override void Update()
    {
        if (swordTarget == null || Vector3.Distance(swordTarget.transform.position, transform.position) > 2) return;
        // Forgotten before the break starts, so that the next frame does not start it a second
        // time.
        swordTarget = null;
        StartTask(AddEffectBroken(true, false));
    }

    /// <summary>
    /// With `effect` the pieces have the block's colour; without it they are gray, with smoke.
    /// `rainbow` adds the glow, but only to coloured pieces.
    /// </summary>
    public void DestroyBlock(bool effect, bool rainbow)
    {
        outLine.SetActive(false);
        PlayingController.instance.RemoveBlockInBoard(X_InBoard, this);
        StartTask(EffectDestroyBlock(effect, rainbow));
    }

    static void Show(ParticleSystem effect)
    {
        effect.gameObject.SetActive(true);
        effect.Play();
    }

    IEnumerator EffectDestroyBlock(bool showEffect, bool showRainBowEffect)
    {
        // What marked its place now lies over it, as a light.
        SetSortingOrder(100);
        block.color = new Color(1, 1, 1, 0.4f);
        switch (boosterType)
        {
            case BoosterType.ONE_ROW_DESTROY:
                // No break is started here: `Update` does it. The object goes in 1.5 seconds and
                // the cracks take 0.3, so the sword has about 1.2 seconds to come near.
                swordTarget = BoosterController.instance.GetSwordObj;
                break;
            case BoosterType.CUSTOM_MOVE_BLOCK or BoosterType.ONE_BLOCK_DESTROY:
                if (boosterType == BoosterType.CUSTOM_MOVE_BLOCK) Show(fx_broken_same_color);
                yield return Wait.Seconds(0.2f);
                // From here on `WaitTimeNextLine` gives 0.2 instead of 0.7, unless the block is a
                // rainbow.
                boosterType = BoosterType.NONE;
                StartTask(AddEffectBroken(showEffect, false));
                break;
            default:
                if (showRainBowEffect)
                {
                    ActiveEffectBlockSpecial();
                    SoundController.instance.ExplosionSound();
                    yield return Wait.Seconds(0.5f);
                }
                StartTask(AddEffectBroken(showEffect, showRainBowEffect));
                break;
        }
        // Comes after the waits above: unless `ClearBoxBlock` has already marked it, a rainbow's
        // block is still found by `GetBlockInBoard` for half a second.
        Destroy = true;
        BlockController.instance.RemoveBlockInBoard(this);
        Objects.Destroy(gameObject, 1.5f);
    }

    IEnumerator AddEffectBroken(bool showEffect, bool showRainBowEffect)
    {
        BlockController blocks = BlockController.instance;
        chain.SetActive(false);
        fx_block_crack.SetActive(true);
        foreach (Material material in matCracks) material.mainTexture = blocks.GetCrackTexture();
        yield return Wait.Seconds(0.3f);
        // `colorID` is an index here, so the list needs an entry for each look, up to the
        // rainbow's 6.
        BlockBrokenColor color = blocks.GetColor(colorID);
        foreach (Material material in mats) material.mainTexture = showEffect ? BlockController.Draw(color.textures) : blocks.grayTextures;
        if (showEffect && showRainBowEffect)
        {
            fx_xg.SetActive(true);
            foreach (Material material in mats_xg) material.mainTexture = BlockController.Draw(color.xgTextures);
        }
        if (!showEffect) fx_yanwu.SetActive(true);
        Show(fx_block_broken);
        // Body, cracks and the mark of its place vanish together as the pieces fly; the object
        // itself must stay for the effects.
        blockCube.SetActive(false);
        fx_block_crack.SetActive(false);
        block.enabled = false;
    }

    /// <summary>Seconds that its end needs before others may fall.</summary>
    public float WaitTimeNextLine() => boosterType != BoosterType.NONE || BlockSpecial ? 0.7f : 0.2f;
    public float WaitTimeImageFade() => boosterType is BoosterType.ONE_BLOCK_DESTROY or BoosterType.ONE_ROW_DESTROY ? 0.3f : 0.1f;

    public void ActiveEffectBlockSpecial()
    {
        Show(fx_block_connect_special);
        Timer.Register(0.5f, () =>
        {
            // The block may be gone before the half second is over.
            if (fx_block_connect_special != null) fx_block_connect_special.gameObject.SetActive(false);
        }, GameController.TimerKey);
    }

    /// <summary>
    /// Frees the block without breaking it: with `hasBlockChain` off, `GetBlockAround` finds its
    /// neighbours again. The chain object stays on for its clip.
    /// </summary>
    public void UnlockChain()
    {
        Show(fx_broken_chain);
        chain.GetComponent<ClipPlayer>().Play();
        hasBlockChain = false;
    }
}
