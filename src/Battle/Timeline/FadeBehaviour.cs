/// <summary>
/// Fades all renderers under the bound object whose materials have a colour. They draw with copies meanwhile, and with their
/// own materials again when the playback stops.
/// </summary>
public class FadeBehaviour : TimelineBehaviour
{
    static readonly int ColorPropertyID = PropertyName.Id("_Color");

    Curve m_cachedCurve;

    /// <summary>From the curve's first key to its last.</summary>
    float m_curveDuration;

    // Index-aligned. Materials are null for renderers that are not faded, origin materials for those that had their own copy.
    Renderer[] m_renderers;
    Material[] m_materials, m_originMaterials;
    string[] m_originRenderType, m_originQueue;
    int[] m_originSrcBlend, m_originDstBlend, m_originZWrite, m_originRenderQueue;
    bool isClear;

    public Curve cachedCurve
    {
        get => m_cachedCurve;
        set
        {
            m_cachedCurve = value;
            m_curveDuration = value is { length: > 1 } ? value[value.length - 1].time - value[0].time : 0;
        }
    }

    /// <summary>Before any clip fades: of two in one timeline the second would take for their own what the first makes of them.</summary>
    public override void OnGraphStart(Playable playable)
    {
        if (playable.bound is Transform root && root != null) Collect(root);
    }

    public override void OnFrame(Playable playable)
    {
        if (m_renderers is null) return;
        if (!isClear) MakeClear();
        // Kept: the curve is read from time 0 on, wherever its first key lies.
        float alpha = m_cachedCurve.Evaluate(playable.progress * m_curveDuration);
        foreach (Material material in m_materials)
        {
            if (material == null) continue;
            Color color = material.GetColor(ColorPropertyID);
            material.SetColor(ColorPropertyID, new Color(color.r, color.g, color.b, alpha));
        }
    }

    void Collect(Transform root)
    {
        m_renderers = root.GetComponentsInChildren<Renderer>();
        int count = m_renderers.Length;
        (m_materials, m_originMaterials) = (new Material[count], new Material[count]);
        (m_originRenderType, m_originQueue) = (new string[count], new string[count]);
        (m_originSrcBlend, m_originDstBlend, m_originZWrite, m_originRenderQueue) = (new int[count], new int[count], new int[count], new int[count]);
        for (int i = 0; i < count; i++)
        {
            Material shared = m_renderers[i].sharedMaterial;
            if (shared == null || !shared.HasProperty(ColorPropertyID)) continue;
            m_originMaterials[i] = shared;
            (m_originRenderType[i], m_originQueue[i]) = (shared.GetTag("RenderType"), shared.GetTag("Queue"));
            (m_originSrcBlend[i], m_originDstBlend[i], m_originZWrite[i]) = (shared.GetInt("_SrcBlend"), shared.GetInt("_DstBlend"), shared.GetInt("_ZWrite"));
            m_originRenderQueue[i] = shared.renderQueue;
        }
    }

    void MakeClear()
    {
        isClear = true;
        for (int i = 0; i < m_renderers.Length; i++)
        {
            if (m_originMaterials[i] == null || m_renderers[i] == null) continue;
            Material own = m_materials[i] = m_renderers[i].material;
            if (own == m_originMaterials[i]) m_originMaterials[i] = null;
            // By their alpha, over what is drawn already.
            SetUp(own, "Transparent", "Transparent", 5, 10, 0, 3000);
        }
    }

    static void SetUp(Material material, string renderType, string queue, int srcBlend, int dstBlend, int zWrite, int renderQueue)
    {
        material.SetTag("RenderType", renderType);
        material.SetTag("Queue", queue);
        material.SetInt("_SrcBlend", srcBlend);
        material.SetInt("_DstBlend", dstBlend);
        material.SetInt("_ZWrite", zWrite);
        material.renderQueue = renderQueue;
    }

    public override void OnGraphStop(Playable playable)
    {
        for (int i = 0; i < m_renderers?.Length; i++)
        {
            if (m_materials[i] == null) continue;
            if (m_originMaterials[i].Exists(out Material origin))
            {
                if (m_renderers[i] != null) m_renderers[i].sharedMaterial = origin;
                Destroy(m_materials[i]);
            }
            else SetUp(m_materials[i], m_originRenderType[i], m_originQueue[i], m_originSrcBlend[i], m_originDstBlend[i], m_originZWrite[i], m_originRenderQueue[i]);
        }
        (m_renderers, m_materials, m_originMaterials, isClear) = (null, null, null, false);
    }
}
