namespace Ostrel.Script;

/// <summary>The bar of the start screen, which shows the first fifth of the way while the scripts load.</summary>
public partial class LuaManager
{
    const string StartCanvas = "StartupCanvas", Background = "StartupCanvas/Tips/content/progressBg";
    const float Share = 0.2f;

    Rectangle progressTrans;
    Label progressTxt;
    float decryptorStartTime, decryptorPercent = -1;
    readonly float decryptorDuration = 4;

    /// <summary>How far the bar is, for scripts that carry on from there: -1 before loading begins, 0.2 at most.</summary>
    public float GetDecryptorPercent() => decryptorPercent;

    /// <summary>Nobody knows how long the bundle takes, so the bar moves by time.</summary>
    public bool OnWaitUntilDecrytorComplete()
    {
        float percent = Math.Clamp((Clock.realtimeSinceStartup - decryptorStartTime) / decryptorDuration, 0, 1) * Share;
        if (percent != decryptorPercent) SetDecryptorPercent(decryptorPercent = percent);
        return m_ScriptTextBytes.Count > 0;
    }

    public void InitProgressUI()
    {
        if (progressTrans == null) progressTrans = Find(Background + "/progressFill");
        Rectangle background = Find(Background), canvas = Find(StartCanvas);
        if (progressTrans == null || background == null || canvas == null) return;
        float width = canvas.rect.width;
        background.SetSize(0, width * 0.9777778f);
        progressTrans.SetSize(0, width * 0.9513889f);
        background.gameObject.SetActive(true);
    }

    public void SetDecryptorPercent(float percent)
    {
        Rectangle place = progressTxt == null ? Find("StartupCanvas/Tips/content/percent") : null;
        if (place != null) progressTxt = place.GetComponent<Label>();
        if (progressTxt == null) return;
        percent = Math.Clamp(percent, 0, 1);
        if (progressTrans != null)
        {
            progressTrans.SetSize(0, percent * 458);
            progressTrans.SetSize(1, 19);
        }
        progressTxt.text = (int)(percent * 100) + "%";
    }

    static Rectangle Find(string path)
    {
        GameObject found = GameObject.Find(path);
        return found == null ? null : found.transform as Rectangle;
    }
}
