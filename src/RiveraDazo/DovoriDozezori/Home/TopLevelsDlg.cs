namespace DovoriDozezoriEnter;

/// <summary>The strip of a scene's levels.</summary>
public class TopLevelsDlg : BaseDlg
{
    public static TopLevelsDlg instance;

    public override void Awake() => instance = this;

    public void Init(int index) { }
    public void Alpha(float alpha, float seconds, bool show) { }
}
