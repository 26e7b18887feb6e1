/*
 * Tracks how much of a layer has been rubbed away and solves the level once enough is gone. A
 * drawMask reaches Win through its own callback. With drawMask2 brushes, Update first waits until
 * each has a maskTexture, and only then does Count start listening to them; DrawBack gathers their
 * reports, and Wipe clears and counts the pixels. Win hands over to Update, which turns MainItem
 * to zero angles before Solve; without a MainItem, Solve comes at once.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.Activity._2D;

namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A layer is rubbed away, and what lies below turns upright.</summary>
public class DrawLevelBehavior0 : LevelBehavior
{
    /// <summary>A brush that judges by itself; may be missing.</summary>
    public DrawMask drawMask;

    /// <summary>Brushes that rub one layer together. What the first one rubs does not count.</summary>
    public DrawMask2[] drawMask2;

    /// <summary>May be missing.</summary>
    public Transform MainItem;

    /// <summary>The share that has to go.</summary>
    public float Limit = 0.9f;

    [NotStored] public int DrawCount, DrawPixel;
    [NotStored] public dV2[] DV2;
    /// <summary>
    /// Pixels that were already clear when Count ran. -1 means not counted yet, and Update relies
    /// on that to run Count just once.
    /// </summary>
    [NotStored] public int countOfTargetAlphaPixel = -1;
    [NotStored] public bool rotateBack;
    [NotStored] public Vector3 initEular;
    [NotStored] public float timer;

    /// <summary>The pixels that are gone: x + y × width.</summary>
    [NotStored] public Dictionary<int, bool> drawIndex;

    bool hasBrushes => drawMask2 is { Length: > 0 };

    public override void Start()
    {
        base.Start();
        if (drawMask != null) drawMask.WinBack = Win;
        if (!hasBrushes) return;
        DV2 = new dV2[drawMask2.Length];
        for (int i = 0; i < drawMask2.Length; i++)
        {
            // Until its first report a brush has rubbed nothing.
            DV2[i].maxX = -1;
            drawMask2[i].index = i;
            drawMask2[i].gameObject.SetActive(true);
        }
    }

    /// <summary>Once every brush has its picture.</summary>
    void Count()
    {
        countOfTargetAlphaPixel = 0;
        Picture layer = drawMask2[0].maskTexture;
        drawIndex = new(layer.width * layer.height);
        foreach (Color32 pixel in layer.raw)
            if (DrawMask.IsClear(pixel)) countOfTargetAlphaPixel++;
        foreach (DrawMask2 brush in drawMask2) brush.DrawBack = DrawBack;
    }

    public void DrawBack(dV2 rubbed)
    {
        DV2[rubbed.index] = rubbed;
        // Reports are counted, not senders: with 3 brushes the third report closes the round, and
        // a later report from one brush replaces its earlier one.
        if (++DrawCount < drawMask2.Length) return;
        DrawCount = 0;
        Picture layer = drawMask2[0].maskTexture;
        foreach (dV2 each in DV2) Wipe(layer, each);
        // Pixels clear from the start are left out of the share: of 100 × 100 with 2000 clear,
        // 8000 remain, so a Limit of 0.9 needs 7200 rubbed.
        int all = layer.width * layer.height - countOfTargetAlphaPixel;
        if (all > 0 && Limit <= (float)DrawPixel / all)
        {
            layer.raw.Clear();
            Win();
        }
        layer.Apply();
    }

    void Wipe(Picture layer, dV2 rubbed)
    {
        // Cut to the layer's edges, since an x beyond the width would give the key of a pixel in
        // the next row.
        for (int x = Math.Max(0, rubbed.minX); x <= Math.Min(layer.width - 1, rubbed.maxX); x++)
            for (int y = Math.Max(0, rubbed.minY); y <= Math.Min(layer.height - 1, rubbed.maxY); y++)
            {
                int key = x + y * layer.width;
                // TryAdd comes last because it also records: a pixel enters drawIndex only when it
                // is really wiped, and counts once.
                if (!rubbed.Covers(x, y) || DrawMask.IsClear(layer.raw[key]) || !drawIndex.TryAdd(key, true)) continue;
                layer.raw[key] = default;
                DrawPixel++;
            }
    }

    void Win()
    {
        // Callbacks go first, so that no later report starts the ending again.
        if (drawMask != null) drawMask.WinBack = null;
        foreach (DrawMask2 brush in drawMask2 ?? []) (brush.DrawBack, brush.enabled) = (null, false);
        if (MainItem == null)
        {
            Solve();
            return;
        }
        if (GetComponentInChildren<DragToRotation>().Exists(out DragToRotation turning)) turning.speed = 0;
        (initEular, rotateBack) = (MainItem.localEulerAngles, true);
    }

    public override void Update()
    {
        if (hasBrushes && countOfTargetAlphaPixel < 0 && Array.TrueForAll(drawMask2, brush => brush.maskTexture != null)) Count();
        if (!rotateBack || MainItem == null) return;
        timer += 2 * Clock.deltaTime;
        // Timer runs at double speed, so the turn takes half a second: from 90 degrees it stands
        // at 45 after a quarter.
        MainItem.localEulerAngles = initEular * (1 - Maths.Clamp01(timer));
        if (timer < 1) return;
        (timer, rotateBack) = (0, false);
        Solve();
    }
}
