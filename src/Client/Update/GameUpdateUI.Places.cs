/*
 * Finds the screen's two labels and chooses its background by machine. The text methods first call
 * CheckTipsTextMesh, which looks up labels not yet set, so they may be called early and do nothing
 * until the label is there. ModifyTabletBg asks IsAdaptiveTablet, which weighs platform, model and
 * screen, and swaps the two backgrounds only on a true answer. The rest of the class asks IsIOS
 * before it hides or shows parts of the screen during a review.
 */
namespace Ostrel.GameUp;

// Which texts and backgrounds the screen has, by machine.
public partial class GameUpdateUI
{
    /// <summary>
    /// The first is 9 divided by 16 and is compared with width over height; the second is measured
    /// along the diagonal.
    /// </summary>
    const float SlimmestTablet = 0.5625f, SmallestTabletInches = 7;

    static readonly int[] exemptChannels = [20090, 20093, 21247702];

    /// <summary>Whether this is a phone on which the screen hides until the review is decided.</summary>
    public bool IsIOS() => Application.platform == Platform.IOS && Array.IndexOf(exemptChannels, channelID) < 0;

    /// <summary>
    /// The info label is sought below this object, the tips label below StartupCanvas. A label that
    /// is already set is left alone, so the search is repeated only while one is missing.
    /// </summary>
    public void CheckTipsTextMesh()
    {
        if (infoTextMesh == null) infoTextMesh = LabelOf(transform.Find("InfoMeshPro"));
        if (tipsTextMesh != null) return;
        GameObject canvas = GameObject.Find("StartupCanvas");
        if (canvas != null) tipsTextMesh = LabelOf(canvas.transform.Find("TipsMeshPro"));
    }

    /// <summary>
    /// A place that was not found gives null instead of an exception, and the next call simply
    /// searches again.
    /// </summary>
    static Label LabelOf(Transform place) => place == null ? null : place.GetComponent<Label>();

    public void SetInfoText(string text)
    {
        CheckTipsTextMesh();
        if (infoTextMesh != null) infoTextMesh.text = text;
    }

    public string GetInfoText()
    {
        CheckTipsTextMesh();
        return infoTextMesh == null ? "" : infoTextMesh.text;
    }

    public void SetInfoActive(bool active)
    {
        CheckTipsTextMesh();
        if (infoTextMesh != null) infoTextMesh.gameObject.SetActive(active);
    }

    public void SetTipsText(string text)
    {
        CheckTipsTextMesh();
        if (tipsTextMesh != null) tipsTextMesh.text = text;
    }

    public void SetTipsActive(bool active)
    {
        CheckTipsTextMesh();
        if (tipsTextMesh != null) tipsTextMesh.gameObject.SetActive(active);
    }

    /// <summary>A wide screen shows a wide background.</summary>
    public void ModifyTabletBg()
    {
        GameObject holder = GameObject.Find("StartupCanvas/Bg/Model/UILoginBg");
        if (holder == null)
        {
            Log.Info("Tablet, can not find UILoginBg");
            return;
        }
        Transform wide = holder.transform.Find("imgLoginBgTablet");
        if (wide == null)
        {
            Log.Info("Tablet, can not find imgLoginBgTablet");
            return;
        }
        // The wide image is known to exist by now, so the usual one is not hidden without a
        // replacement.
        if (!IsAdaptiveTablet()) return;
        wide.gameObject.SetActive(true);
        Transform usual = holder.transform.Find("imgLoginBg");
        if (usual == null) Log.Info("Tablet, can not find imgLoginBg for tablet");
        else usual.gameObject.SetActive(false);
    }

    /// <summary>
    /// In the editor only the shape counts: 1536 by 2048 gives 0.75 and true, while 1080 by 1920
    /// gives exactly 0.5625 and false.
    /// </summary>
    public bool IsAdaptiveTablet()
    {
        if (Application.platform == Platform.IOS && IsIOSTablet())
        {
            Log.Warning("iOS Tablet");
            return true;
        }
        if (Application.platform == Platform.Android && IsAndroidTablet())
        {
            // Kept: these show the usual background.
            Log.Warning("Android Tablet");
            return false;
        }
        return Application.isEditor && (float)Screen.width / Screen.height > SlimmestTablet;
    }

    public bool IsIOSTablet()
    {
        if (Application.platform != Platform.IOS) return false;
        string model = Device.model.ToLowerInvariant().Trim();
        Log.Info("Tablet, deviceModel:" + model);
        return model.Contains("ipad");
    }

    public bool IsAndroidTablet()
    {
        // Diagonal in pixels divided by dots per inch: 1200 by 1600 pixels has a diagonal of 2000,
        // which at 250 dpi makes 8 inches and so a tablet.
        float inches = MathF.Sqrt((float)Screen.width * Screen.width + (float)Screen.height * Screen.height) / Screen.dpi;
        Log.Info("Tablet, physicScreen:" + inches);
        return inches >= SmallestTabletInches;
    }
}
