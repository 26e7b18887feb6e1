namespace ZorarEve;

partial class PaintTarget
{
    /// <summary>Splats of one atlas that are drawn together.</summary>
    const int Batch = 10;

    const float Farthest = 10000;

    public static void PaintRay(Ray ray, Brush brush) => PaintRaycast(ray, brush, true);

    /// <param name="multi">Every surface that the splat reaches, not only the one that is hit.</param>
    public static void PaintRaycast(Ray ray, Brush brush, bool multi)
    {
        if (!Physics.Raycast(ray, out RayHit hit, Farthest)) return;
        if (!multi) PaintObject(hit.gameObject.GetComponent<PaintTarget>(), hit.point, hit.normal, brush);
        else foreach (RayHit met in Physics.SweepAll(Probe.Sphere(hit.point, brush.splatScale), ray.direction)) PaintObject(met.gameObject.GetComponent<PaintTarget>(), hit.point, met.normal, brush);
    }

    public static void PaintObject(PaintTarget target, Vector3 point, Vector3 normal, Brush brush)
    {
        if (target == null || !target.validTarget) return;
        Vector3 left = Vector3.Cross(normal, Vector3.up);
        Rotation turn = left.magnitude > 0.001f ? Rotation.LookRotation(left, normal) : Rotation.identity;
        float size = Chance.Range(brush.splatRandomScaleMin, brush.splatRandomScaleMax) * brush.splatScale;
        turn = Rotation.AngleAxis(brush.splatRotation + Chance.Range(-brush.splatRandomRotation, brush.splatRandomRotation), normal) * turn;
        PaintSplat(target, new Paint { paintMatrix = Matrix.Pose(point, turn, Vector3.one * size).inverse, channelMask = brush.getMask(), scaleBias = brush.getTile(), brush = brush });
    }

    public static void PaintSplat(PaintTarget target, Paint paint) => target.m_Splats.Add(paint);

    /// <summary>Draws the next splats that share an atlas; others wait.</summary>
    public void PaintSplats()
    {
        if (!validTarget || m_Splats.Count == 0) return;
        if (!setupComplete) SetupPaint();
        if (mapped != transform.localToWorld) RenderTextures();
        Texture atlas = m_Splats[0].brush.splatTexture;
        int drawn = 0;
        for (int i = 0; i < m_Splats.Count && drawn < Batch; i++)
        {
            if (m_Splats[i].brush.splatTexture != atlas) continue;
            Draw(m_Splats[i]);
            m_Splats[i] = null;
            drawn++;
        }
        m_Splats.RemoveAll(static splat => splat is null);
        splatTex.Apply();
    }

    void Draw(Paint splat)
    {
        SplatShape shape = SplatShape.Of(splat.brush.splatTexture);
        Vector4 cell = splat.scaleBias;
        Color32 mask = (Color)splat.channelMask;
        map.Visit(splat.paintMatrix, (texel, place) =>
        {
            byte cover = shape.At(cell.z + (place.x + 0.5f) * cell.x, cell.w + (place.z + 0.5f) * cell.y);
            if (cover == 0) return;
            // The new colour grows to its cover and the others give way to it.
            ref Color32 paint = ref splatTex.raw[texel];
            paint = new Color32(Over(paint.r, mask.r, cover), Over(paint.g, mask.g, cover), Over(paint.b, mask.b, cover), Over(paint.a, mask.a, cover));
        });
    }

    static byte Over(byte old, byte mask, byte cover) => mask > 0 ? Math.Max(old, cover) : Math.Min(old, (byte)(255 - cover));

    /// <summary>The colour that ground shows where a ray meets it; black where there is none.</summary>
    public static Color RayColor(Ray ray)
    {
        if (!Physics.Raycast(ray, out RayHit hit, Farthest, PaintableLayers)) return Color.black;
        var target = hit.gameObject.GetComponent<PaintTarget>();
        if (target == null || !target.validTarget || !target.bHasMeshCollider || !target.setupComplete) return Color.black;
        Color texel = target.splatTex.GetPixel((int)(hit.textureCoord2.x * target.splatTex.width), (int)(hit.textureCoord2.y * target.splatTex.height));
        // Of several teams in one place the last one shows.
        for (int channel = 3; channel >= 0; channel--)
            if (texel[channel] > 0.5f) return target.paintRenderer.sharedMaterial.GetColor(ColorOf(channel + 1));
        return Color.black;
    }

    /// <summary>A team is out: its paint stays and says nothing any more.</summary>
    public static void ChangeAllPaintTargetColorToGray(int team)
    {
        foreach (PaintTarget target in ZorarEveEnter.Instance.root.GetComponentsInChildren<PaintTarget>()) target.GetComponent<Renderer>().material.SetColor(ColorOf(team), new Color(0.7f, 0.7f, 0.7f));
    }
}
