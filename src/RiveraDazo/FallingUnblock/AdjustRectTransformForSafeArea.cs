/*
 * Insets an interface frame by the margin that the display's safe area leaves. Start takes the
 * measurements once and Measure turns them into offsets kept in fields; Update then only reads
 * those fields and writes the two corners of the frame. Start has to set the margins before it
 * calls Measure, which adds to them.
 */
namespace FallingUnblock;

/// <summary>Keeps a frame of the interface away from a display's notches, and from a banner.</summary>
public class AdjustRectTransformForSafeArea : MonoHandler
{
    public Rectangle rectT;
    public float widthScreenSafe, heightScreenSafe;
    public bool adjustForBannerAd;
    public float bannerHeightMobile, bannerHeightTable, bannerHeight;

    /// <summary>Pixels of a unit of the frame; and the proportions up to which a display counts as a tablet's.</summary>
    public float ratio = 1, ratioTablet = 1.5f;
    public float widthTestSafe, heightTestSafe;
    public Vector2 originOffSetMax, originOffSetMin, offSetMax, offSetMin;
    public float addWidthScreenNormal, addHeightScreenNormal, addWidthScreenRatioLarge2, addHeightcreenRatioLarge2, addWidthScreenRatioTablet, addHeightcreenRatioTablet;
    public Vector2 addOffSetMaxTablet, addOffSetMinTablet;
    public float widthSafe, heightSafe, resolution;
    public List<Rect> cutouts = new();

    public override void Start()
    {
        rectT = (Rectangle)transform;
        Rect safe = Screen.safeArea;
        // Both margins get the same number, what the safe area lacks along the long side: 2400
        // pixels with a safe length of 2300 give 100.
        widthScreenSafe = heightScreenSafe = Math.Max(Screen.width, Screen.height) - MathF.Max(safe.width, safe.height);
        Measure();
        Log.Info($"Width : {Screen.width} - Height: {Screen.height}");
        Log.Info($"Safe Area Width : {safe.width} - Height: {safe.height}");
        Log.Info($"Width Screen Safe : {widthScreenSafe},Height Screen Safe : {heightScreenSafe}   ");
        // Has to follow Measure, which sets the banner's height in either case.
        if (!adjustForBannerAd) bannerHeight = 0;
    }

    void Measure()
    {
        // Long side over short side, so turning the display changes nothing. The cast prevents
        // whole-number division: 2048 by 1536 gives 1.33, a tablet under the default limit of 1.5.
        resolution = (float)Math.Max(Screen.width, Screen.height) / Math.Min(Screen.width, Screen.height);
        bool isTablet = resolution <= ratioTablet;
        bannerHeight = isTablet ? bannerHeightTable : bannerHeightMobile;
        (offSetMax, offSetMin) = isTablet ? (originOffSetMax + addOffSetMaxTablet, originOffSetMin + addOffSetMinTablet) : (originOffSetMax, originOffSetMin);
        (float width, float height) = isTablet ? (addWidthScreenRatioTablet, addHeightcreenRatioTablet)
            : resolution >= 2 ? (addWidthScreenRatioLarge2, addHeightcreenRatioLarge2)
            : (addWidthScreenNormal * resolution, addHeightScreenNormal * resolution);
        float cut = cutouts.Sum(cutout => cutout.height);
        (widthSafe, heightSafe) = (widthScreenSafe + width + cut, heightScreenSafe + height + cut);
    }

    public override void Update()
    {
        (float begin, float end) = (heightSafe / ratio, -widthSafe / ratio);
        bool isLying = Screen.width > Screen.height;
        // The margin goes along the long side, x when lying and y when upright. The far corner
        // gets the negative value, which pulls it inwards.
        rectT.offsetMax = isLying ? new Vector2(end, offSetMax.y) : new Vector2(offSetMax.x, end);
        rectT.offsetMin = isLying ? new Vector2(begin, offSetMin.y + bannerHeight) : new Vector2(offSetMin.x, begin + bannerHeight);
    }
}
