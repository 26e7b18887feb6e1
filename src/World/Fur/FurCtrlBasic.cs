/*
 * Turns the height at which a renderer's bounds appear on screen into a number of fur shells, and
 * prepares one matrix for each shell. OnPreRenderHandle_By_ScreenHeightFraction measures through
 * ScreenHeightFraction, blends between two limits read from the material and writes the count back
 * to it. Update_O2W_Matrix sizes and fills its array by such a count. Subclasses supply the
 * renderer and the mesh.
 */
namespace Fur;

/// <summary>Chooses with how many shells a fur is drawn: the more of the picture it covers, the more.</summary>
public abstract class FurCtrlBasic : Component
{
    public const int FUR_COUNT_MIN = 1, FUR_COUNT_MAX = 30, MAX_FUR_COUNT = 30;
    public const float fFUR_COUNT_MIN = 1, fFUR_COUNT_MAX = 30;

    /// <summary>Of the picture's height; what covers more gets all shells.</summary>
    const float Whole = 0.75f;

    protected static readonly int _FurCount = PropertyName.Id("_FurCount"), _FurCountMin = PropertyName.Id("_FurCountMin"), _FurCountMax = PropertyName.Id("_FurCountMax");
    protected static readonly int _FurMixTex0 = PropertyName.Id("_FurMixTex0"), _MainTex = PropertyName.Id("_MainTex"), _FUrMixTex0HasData = PropertyName.Id("_FUrMixTex0HasData");

    public ShadowCasting ShadowCast = ShadowCasting.On;
    [NotStored] public Matrix[] _FurMatrixHelper = new Matrix[MAX_FUR_COUNT];

    public abstract Renderer Renderer { get; set; }
    public abstract Mesh Mesh { get; }

    public void OnPreRenderHandle_By_ScreenHeightFraction(Camera cam, Renderer renderer, out int furCount)
    {
        // The early exits below hand out 0 and leave the material's _FurCount as it was.
        furCount = 0;
        Material material = renderer.sharedMaterial;
        if (!material.HasProperty(_FurCountMin) || !material.HasProperty(_FurCountMax)) return;
        if (cam == null) return;
        float height = cam.targetTexture != null ? cam.targetTexture.height : Math.Max(cam.pixelHeight, 1);
        float share = ScreenHeightFraction(cam, renderer.bounds, height);
        // With limits 4 and 20, a share of 0.375 is half of Whole and gives 12; the cast drops
        // fractions.
        if (share > 0) furCount = (int)Maths.Lerp(material.GetInt(_FurCountMin), material.GetInt(_FurCountMax), Math.Min(share / Whole, 1));
        material.SetFloat(_FurCount, furCount);
    }

    static float ScreenHeightFraction(Camera camera, Bounds box, float height)
    {
        float low = float.MaxValue, high = float.MinValue;
        for (int i = 0; i < 8; i++)
        {
            // The bits of i pick the signs: 5 is binary 101 and gives (1, -1, 1).
            Vector3 corner = box.center + Vector3.Scale(box.extents, new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i >> 2) * 2 - 1));
            Vector3 seen = camera.WorldToScreenPoint(corner);
            // Only corners in front of the camera have a usable height; written as !(z > 0), the
            // test also drops NaN.
            if (!(seen.z > 0) || float.IsNaN(seen.x) || float.IsNaN(seen.y)) continue;
            (low, high) = (Math.Min(low, seen.y), Math.Max(high, seen.y));
        }
        // With no corner in front, low and high keep their start values and the share is 0.
        return high < low ? 0 : Math.Min((high - low) / height, 1);
    }

    /// <summary>All shells stand where the object stands.</summary>
    public void Update_O2W_Matrix(int furCount)
    {
        if (furCount < 1) return;
        if (_FurMatrixHelper is null || _FurMatrixHelper.Length != furCount) _FurMatrixHelper = new Matrix[furCount];
        Array.Fill(_FurMatrixHelper, transform.localToWorld);
    }
}
