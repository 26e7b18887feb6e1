/*
 * Swaps a unit's materials for copies with the dissolve keyword while it burns, and puts the first
 * ones back at 0. SetDissolve builds the copies at its first call, from the renderers that Awake
 * has found, and writes the amount into the shared property block. CUpdate hands that block to the
 * renderers.
 */
namespace GPUAnimationBaker.Engine;

public partial class GpuAnimatorBehaviour
{
    // For each renderer: what it started with, its own copies, and copies that can burn away.
    Material[][] cacheECSMats, cacheModifiedMats;
    RuntimeEcsMaterial[][] runtimeECSmats;

    bool hasReplaceMatByCopy, needDelayRefreshOnce;

    public void InitMaterials()
    {
        cacheECSMats = Array.ConvertAll(renders, static r => r.sharedMaterials);
        runtimeECSmats = new RuntimeEcsMaterial[renders.Length][];
        for (int i = 0; i < renders.Length; i++) GenRuntimeECSMaterial(cacheECSMats[i], ref runtimeECSmats[i]);
    }

    public static void GenRuntimeECSMaterial(Material[] mats, ref RuntimeEcsMaterial[] ecsMaterials)
    {
        ecsMaterials ??= new RuntimeEcsMaterial[mats.Length];
        // An empty place stays empty, so that each copy keeps the number of the material it
        // replaces.
        for (int i = 0; i < mats.Length; i++)
            ecsMaterials[i] = mats[i] == null ? default : new RuntimeEcsMaterial(Copy(mats[i]), mats[i].shader != null && mats[i].shader.name.Contains("Shadow"));
    }

    public void InitModifiedMats()
    {
        if (runtimeECSmats is null) InitMaterials();
        cacheModifiedMats = Array.ConvertAll(runtimeECSmats, static mats => Array.ConvertAll(mats, static one =>
        {
            if (one.material == null) return null;
            Material copy = Copy(one.material);
            if (!one.isShadow) copy.EnableKeyword("DISSOLVE_ON");
            return copy;
        }));
    }

    /// <summary>Burns the unit away: 0 is whole, 1 gone.</summary>
    public void SetDissolve(float dissolve)
    {
        if (cacheModifiedMats is null) InitModifiedMats();
        dissolve = MathF.Max(dissolve, 0);
        // Materials change only when the amount leaves or reaches 0: from 0 to 0.3 they are
        // swapped, from 0.3 to 0.6 they stay.
        if (dissolve > 0 != hasReplaceMatByCopy)
        {
            hasReplaceMatByCopy = dissolve > 0;
            // Back at 0 the copies are off, and CUpdate could return early; this flag makes it
            // hand over the block once more.
            needDelayRefreshOnce = true;
            Material[][] wanted = hasReplaceMatByCopy ? cacheModifiedMats : cacheECSMats;
            for (int i = 0; i < renders.Length; i++)
                if (renders[i] != null) renders[i].sharedMaterials = wanted[i];
        }
        propertyBlock.SetFloat(dissolveID, dissolve);
        propertyBlock.SetColor(shadowID, new Color(0, 0, 0, (1 - dissolve) * 0.4f));
    }
}
