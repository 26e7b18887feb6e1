namespace Ostrel.Battle;

// How a card looks for a while. What the next reset must undo is marked; self light and opacity are marked too, but stay.
public partial class Card
{
    const float ShadowOpacity = 0.4f;

    /// <summary>By the names of their objects.</summary>
    readonly Dictionary<string, Material> OriMatRecord = new();

    public void SetGrayness(float grayness)
    {
        SetSwitched("_Grayness", grayness, "GRAY_ON", "_EnableGray");
        // Kept: this switches the keyword on, also for 0.
        MarkResetting(CardResetting.Grayness);
    }

    public void SetSpriteSelfLight(float lightness)
    {
        SetSwitched("_SelfLightness", lightness, "SELF_LIGHT_ON", "_EnableSelfLight");
        MarkResetting(CardResetting.Selflight);
    }

    /// <param name="dissolve">0 whole, 1 gone. The shadow goes with it.</param>
    public void SetDissolve(float dissolve)
    {
        SetSwitched("_SliceAmount", dissolve, "DISSOLVE_ON", "_EnableDissolve");
        MarkResetting(CardResetting.CardDisslove);
        SetShadowAlpha(dissolve, false);
    }

    /// <summary>Where the holes begin.</summary>
    public void SetDissolveSeed(Vector4 seed)
    {
        foreach (Material material in Own()) material.SetVector("_BurnSeed", seed);
    }

    void SetSwitched(string value, float amount, string keyword, string uniform)
    {
        foreach (Material material in Own()) material.SetFloat(value, amount);
        if (amount > 0) EnableKeyword(keyword, uniform);
        else DisableKeyword(keyword, uniform);
    }

    /// <param name="keyword">Left alone on materials without <paramref name="uniform"/>.</param>
    /// <param name="uniform">The value that says the same to the shader.</param>
    public void EnableKeyword(string keyword, string uniform)
    {
        foreach (Material material in Own())
        {
            if (!material.HasProperty(uniform)) continue;
            material.SetFloat(uniform, 1);
            material.EnableKeyword(keyword);
        }
    }

    public void DisableKeyword(string keyword, string uniform)
    {
        foreach (Material material in Own())
        {
            if (!material.HasProperty(uniform)) continue;
            material.SetFloat(uniform, 0);
            material.DisableKeyword(keyword);
        }
    }

    /// <summary>Plain sprites keep theirs. Callers mark <see cref="CardResetting.CardColor"/> themselves.</summary>
    public void SetSpriteColor(Color color, LayerMask mask)
    {
        foreach (Component one in spriteMeshes)
            if (CardUtility.IsOn(one, mask)) SpriteMeshInstanceReflection.SetColor(one, color);
        foreach (Material material in Worn(mask)) material.color = color;
    }

    public void SetSpriteAlpha(float alpha, LayerMask mask)
    {
        foreach (Component one in spriteMeshes)
            if (CardUtility.IsOn(one, mask)) SpriteMeshInstanceReflection.SetColor(one, Faded(SpriteMeshInstanceReflection.GetColor(one)));
        foreach (SpriteRenderer one in sprites)
            if (CardUtility.IsOn(one, mask)) one.color = Faded(one.color);
        foreach (Material material in Worn(mask)) material.color = Faded(material.color);
        MarkResetting(CardResetting.SpriteAlpha);

        Color Faded(Color c) => new(c.r, c.g, c.b, alpha);
    }

    /// <summary>What meshes and skinned meshes on these layers wear now.</summary>
    IEnumerable<Material> Worn(LayerMask mask) =>
        meshes.Concat<Renderer>(skinnedMeshes).Where(r => CardUtility.IsOn(r, mask)).Select(r => r.sharedMaterial).Where(m => m != null);

    /// <summary>Only of what lies on the card's own layer.</summary>
    public void ChangeRenderQueue(int value)
    {
        if (materials.TryGetValue(gameObject.layer, out List<Material> list)) CardUtility.ChengeRenderQueue(list, value);
    }

    /// <summary>Dresses the whole model in one material until <see cref="RestoreOriginMaterial"/>.</summary>
    public void SetupTempMaterial(Material mat)
    {
        foreach (SkinnedMeshRenderer skin in GetComponentsInChildren<SkinnedMeshRenderer>(true))
        {
            OriMatRecord.TryAdd(skin.name, skin.sharedMaterial);
            skin.sharedMaterial = mat;
        }
    }

    public void RestoreOriginMaterial()
    {
        // Two renderers of one name share an entry, so entries go only when all are dressed.
        foreach (SkinnedMeshRenderer skin in GetComponentsInChildren<SkinnedMeshRenderer>(true))
            if (OriMatRecord.TryGetValue(skin.name, out Material own)) skin.sharedMaterial = own;
        OriMatRecord.Clear();
    }

    /// <summary>The flat shadow lies at the card's height.</summary>
    /// <param name="angle">Degrees; -1 keeps the present one, as for the length.</param>
    public void SetupShadow(float angle, float length, float groundOffset)
    {
        if (isSimpleShadow) return;
        foreach (Material shadow in shadowMaterials)
        {
            shadow.SetFloat("_GroundY", transform.position.y + groundOffset);
            if (angle > 0) shadow.SetFloat("_Shadow_Rotated", angle);
            if (length > 0) shadow.SetFloat("_Shadow_Length", length);
        }
    }

    public void EnableShadow(bool enable)
    {
        enableShadow = enable;
        if (isSimpleShadow)
        {
            if (simpleShadowObject != null) simpleShadowObject.SetActive(enable);
            else if (enable) LoadSimpleShadow();
            return;
        }
        // Comparisons with the mark that a drawn shadow leaves: "not equal" draws it once, "never" not at all.
        foreach (Material shadow in shadowMaterials) shadow.SetInt("_StencilComp", enable ? 6 : 1);
        MarkResetting(CardResetting.Shadow);
    }

    /// <param name="dissolve">How far the card is gone; with <paramref name="isOverried"/> the shadow's opacity itself.</param>
    public void SetShadowAlpha(float dissolve, bool isOverried)
    {
        var color = new Color(0, 0, 0, isOverried ? dissolve : (1 - dissolve) * ShadowOpacity);
        foreach (Material shadow in shadowMaterials) shadow.SetColor("_Shadow_Color", color);
        MarkResetting(CardResetting.Shadow);
    }

    /// <summary>Shadows by the lights of the scene, in place of flat ones.</summary>
    public void EnableRealTimeShadow(bool flag) => CardUtility.OpenRealTimeShadow(skinnedMeshes, flag);

    /// <summary>A round shadow takes the place of the flat one; only <see cref="Reset"/> gives that back.</summary>
    public void EnableSimpleShadow(bool enable)
    {
        isSimpleShadow = enable;
        if (!enable || sourceMaterials.Count > 0) return;
        foreach (SkinnedMeshRenderer skin in skinnedMeshes)
        {
            Material[] all = skin.sharedMaterials;
            sourceMaterials[skin] = all;
            skin.sharedMaterials = Array.FindAll(all, m => !CardUtility.IsShadow(m));
        }
    }

    public void MarkResetting(CardResetting resetting)
    {
        if (resetting == CardResetting.Grayness) EnableKeyword("GRAY_ON", "_EnableGray");
        else if (resetting == CardResetting.CardDisslove) EnableKeyword("DISSOLVE_ON", "_UseDissolve");
        resetFlag |= resetting;
    }

    bool IsMarked(CardResetting resetting) => (resetFlag & resetting) != 0;

    /// <summary>Undoes what was marked. The order matters: a dissolve marks the shadow too.</summary>
    public void Reset()
    {
        if (IsMarked(CardResetting.AnimationSpeed) && animator != null) animator.speed = 1;
        if (IsMarked(CardResetting.CardColor)) SetSpriteColor(Color.white, -1);
        if (IsMarked(CardResetting.CardDisslove)) SetDissolve(0);
        if (IsMarked(CardResetting.Grayness)) SetGrayness(0);
        if (IsMarked(CardResetting.SortingLayer)) SetupSortingLayerName("Default");
        foreach ((Renderer skin, Material[] all) in sourceMaterials)
            if (skin != null) skin.sharedMaterials = all;
        sourceMaterials.Clear();
        isSimpleShadow = false;
        enableShadow = true;
        if (IsMarked(CardResetting.Shadow)) SetShadowAlpha(0, false);
        if (config != null) config.ResetCurScale();
        resetFlag = 0;
    }

    public void ResetSortingLayer()
    {
        if (!IsMarked(CardResetting.SortingLayer)) return;
        SetupSortingLayerName("Default");
        resetFlag &= ~CardResetting.SortingLayer;
    }
}
