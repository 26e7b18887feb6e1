namespace Chores;

/// <summary>
/// Dirt on a mesh. Its material's picture says how it looks; where the tool has been, a copy of that picture turns clear, and each
/// pixel that does counts once.
/// </summary>
public class DirtyRenderComponent : Component
{
    /// <summary>What is left of a clean pixel, so that it is known.</summary>
    const float Clean = 0.01f, CleanSpan = 0.002f;
    const int Order = 10;

    /// <summary>From here on a pixel is plainly dirty, and this share of them is too little to look for.</summary>
    const float Seen = 0.5f, Crumbs = 0.03f;

    /// <summary>Prime, so that all columns are looked at.</summary>
    const int Sample = 17;

    /// <summary>Width of the tool, in pixels.</summary>
    public int radius = 60;

    /// <summary>What a pass takes away. Above <see cref="initialAlpha"/> one pass is enough.</summary>
    public float cleanEveryTime = 1;
    public float initialAlpha = 1;

    /// <summary>The only tool that takes it away, if one alone does.</summary>
    public GameObject tool;

    /// <summary>Takes the soot in the picture, where <see cref="tool"/> takes only the rest.</summary>
    public GameObject sootTool;

    /// <summary>How much brighter the dirt pulses once little of it is left.</summary>
    public float vAddRange = 0.77f;

    /// <summary>Seconds between pulses.</summary>
    public int highLightInterval = 5;

    /// <summary>The percent of a step from which it pulses.</summary>
    public float highLightJudge = 80;

    /// <summary>Seconds up and down, and seconds that it goes on.</summary>
    public float highLightTime = 1, highLightContinueTIme = 5;

    MeshCollider _meshCollider;
    MeshRenderer _meshRenderer;
    Picture _defaultTexture, _BlendTexture;
    Material _newMaterial;
    int _curCleanCount, _maxCleanCount;
    PixelInfos _pixelInfos;
    bool canHighLight, _isAddV = true;
    float initV, _curContinueTime;
    long _lastHighLightTime;

    /// <summary>The tool that the last touched dirt wants, when the one in hand did nothing there.</summary>
    public GameObject Resists { get; private set; }

    public int MAXCleanCount => _maxCleanCount;
    public int CurCleanCount => _curCleanCount;

    public override void Awake()
    {
        _meshRenderer = GetComponent<MeshRenderer>();
        if (!TryGetComponent(out _meshCollider)) (_meshCollider = gameObject.AddComponent<MeshCollider>()).mesh = _meshRenderer.sharedMesh;
        _meshRenderer.sortingOrder = Order;
        _newMaterial = Copy(_meshRenderer.sharedMaterial);
        _newMaterial.name = "test";
        _defaultTexture = (Picture)_newMaterial.mainTexture;
        Color32[] colors = _defaultTexture.GetPixels();
        _BlendTexture = new Picture(_defaultTexture.width, _defaultTexture.height);
        _newMaterial.mainTexture = _BlendTexture;
        _meshRenderer.sharedMaterial = _newMaterial;
        _newMaterial.color.ToHsv(out _, out _, out initV);
        _pixelInfos = new PixelInfos(colors);
        _curCleanCount = 0;
        UpdateAllPixelAlpha(initialAlpha);
        for (int i = 0; i < _pixelInfos.PixeCount; i++)
            if (_pixelInfos.FindPixelInfo(i).realColor.a != 0) _maxCleanCount++;
        EventManager.Instance.AddListener(EventDefine.Start, OnStartGame);
        EventManager.Instance.AddListener<RayHit>(EventDefine.StartClean, OnStartClean);
    }

    public void UpdateAllPixelAlpha(float alpha)
    {
        _pixelInfos.UpdateAllApha(alpha);
        Show();
    }

    void Show()
    {
        _pixelInfos.GetAllColor(ColorType.Real).CopyTo(_BlendTexture.raw);
        _BlendTexture.Apply();
    }

    public void OnStartGame() => UpdateAllPixelAlpha(initialAlpha);

    /// <summary>Takes the tool's disc away around the point.</summary>
    public void OnStartClean(RayHit hit)
    {
        GameObject inHand = GameManager.Instance.ToolInHand;
        (bool soot, bool rest) = (TakesSoot(inHand), Takes(tool, inHand));
        bool changed = false;
        int stays = 0;
        foreach (int index in Disc(hit.textureCoord, radius))
        {
            ref PixelInfo pixel = ref _pixelInfos.FindPixelInfo(index);
            if (IsSoot(pixel) ? soot : rest) changed |= CleanPixel(index);
            else if (pixel.realColor.a > Seen) stays++;
        }
        // An edge that peeps out at the side is no refusal.
        Resists = changed || stays < radius * radius / 3 ? null : soot || sootTool == null ? tool : sootTool;
        if (!changed) return;
        GameManager.Instance.OnPlayCleanDirty();
        Show();
        if (TryGetComponent(out Dripping drips)) drips.Loosen(hit.textureCoord, radius / 2f / _BlendTexture.height);
    }

    static bool Takes(GameObject wanted, GameObject inHand) => wanted == null || wanted == inHand;
    bool TakesSoot(GameObject inHand) => Takes(sootTool == null ? tool : sootTool, inHand);

    /// <summary>Mud, slime and dust are warm colours, soot is a cold one.</summary>
    static bool IsSoot(in PixelInfo pixel) => pixel.realColor.b > pixel.realColor.r;

    /// <returns>The tool that is needed now; null while the one in hand has something to do.</returns>
    public GameObject Wanted(GameObject inHand)
    {
        (bool soot, bool rest) = (TakesSoot(inHand), Takes(tool, inHand));
        if (soot && rest) return null;
        if (!soot && !rest) return tool;
        // A sample will do: this is asked in each frame.
        int mine = 0, others = 0;
        for (int i = 0; i < _pixelInfos.PixeCount; i += Sample)
        {
            ref PixelInfo pixel = ref _pixelInfos.FindPixelInfo(i);
            if (pixel.realColor.a <= Seen) continue;
            if (IsSoot(pixel) == soot) mine++;
            else others++;
        }
        // Of two kinds of crumbs the larger heap counts, or the tools would send the player to and fro.
        return mine * Sample > _pixelInfos.PixeCount * Crumbs || mine >= others ? null : soot ? tool : sootTool;
    }

    /// <summary>The pixels around a place of the picture.</summary>
    IEnumerable<int> Disc(Vector2 place, int wide)
    {
        int width = _BlendTexture.width, height = _BlendTexture.height, middle = wide / 2;
        int left = (int)MathF.Floor(place.x * width) - middle, low = (int)MathF.Floor(place.y * height) - middle;
        for (int i = Math.Max(0, -low); i < wide && low + i < height; i++)
            for (int j = Math.Max(0, -left); j < wide && left + j < width; j++)
                if ((j - middle) * (j - middle) + (i - middle) * (i - middle) <= middle * middle) yield return (low + i) * width + left + j;
    }

    bool CleanPixel(int index)
    {
        ref PixelInfo pixel = ref _pixelInfos.FindPixelInfo(index);
        if (MathF.Abs(pixel.realColor.a - Clean) <= CleanSpan) return false;
        float left = pixel.realColor.a - cleanEveryTime;
        if (left < 0)
        {
            _curCleanCount++;
            left = Clean;
        }
        pixel.UpdateColorAlpha(ColorType.Real, left);
        return true;
    }

    /// <summary>Dirt comes back: around places of the picture, and not only where it has been.</summary>
    /// <param name="width">In pixels.</param>
    /// <returns>How many pixels had been clean.</returns>
    public int Soil(int width, params ReadOnlySpan<Vector2> places)
    {
        int clean = _curCleanCount;
        foreach (Vector2 place in places)
            foreach (int index in Disc(place, width)) SoilPixel(index);
        Show();
        return clean - _curCleanCount;
    }

    /// <summary>Dirt from elsewhere, in its own colour: spots around places of the picture, their widths in pixels.</summary>
    public void Splash(Color dirt, IEnumerable<(Vector2 place, int width)> spots)
    {
        foreach ((Vector2 place, int width) in spots)
            foreach (int index in Disc(place, width))
            {
                ref PixelInfo pixel = ref _pixelInfos.FindPixelInfo(index);
                pixel.realColor = dirt with { a = pixel.realColor.a };
                SoilPixel(index);
            }
        Show();
    }

    void SoilPixel(int index)
    {
        ref PixelInfo pixel = ref _pixelInfos.FindPixelInfo(index);
        if (MathF.Abs(pixel.realColor.a - Clean) <= CleanSpan) _curCleanCount--;
        pixel.UpdateColorAlpha(ColorType.Real, initialAlpha);
    }

    /// <returns>Some place that is still dirty; null when a few tries find none.</returns>
    public Vector2? FindDirt()
    {
        for (int tries = 0; tries < 8; tries++)
        {
            int index = Chance.Range(0, _pixelInfos.PixeCount);
            if (_pixelInfos.FindPixelInfo(index).realColor.a > Seen)
                return new Vector2((index % _BlendTexture.width + 0.5f) / _BlendTexture.width, (index / _BlendTexture.width + 0.5f) / _BlendTexture.height);
        }
        return null;
    }

    public override void LateUpdate()
    {
        GameManager game = GameManager.Instance;
        if (game.State == GameState.Playing && !game.IsInDrag && game.GetCurProgress() >= highLightJudge * game.GetStepProgress())
        {
            if (TimeUtil.ConvertDateTimep() - _lastHighLightTime <= highLightInterval) return;
            if (_curContinueTime < highLightContinueTIme)
            {
                canHighLight = true;
                return;
            }
        }
        ResetHSV();
    }

    public override void FixedUpdate()
    {
        if (!canHighLight) return;
        _curContinueTime += Clock.fixedDeltaTime;
        _newMaterial.color.ToHsv(out _, out _, out float v);
        float step = vAddRange / (highLightTime * 0.5f / Clock.fixedDeltaTime);
        v = Math.Clamp(v + (_isAddV ? step : -step), initV, initV + vAddRange);
        if (v >= initV + vAddRange) _isAddV = false;
        else if (v <= initV) _isAddV = true;
        SetV(v);
    }

    void SetV(float v)
    {
        Color color = _newMaterial.color;
        color.ToHsv(out float hue, out float saturation, out _);
        _newMaterial.color = Color.FromHsv(hue, saturation, v) with { a = color.a };
    }

    public void ResetHSV()
    {
        if (!canHighLight) return;
        SetV(initV);
        _lastHighLightTime = TimeUtil.ConvertDateTimep();
        canHighLight = false;
        _curContinueTime = 0;
    }

    public override void OnDestroy()
    {
        _pixelInfos.Dispose();
        Destroy(_BlendTexture);
        Destroy(_newMaterial);
        EventManager.Instance.RemoveListener(EventDefine.Start, OnStartGame);
        EventManager.Instance.RemoveListener<RayHit>(EventDefine.StartClean, OnStartClean);
    }
}
