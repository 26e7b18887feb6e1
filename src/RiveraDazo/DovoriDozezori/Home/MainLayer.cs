namespace DovoriDozezoriEnter;

/// <summary>The home screen.</summary>
public class MainLayer : BaseLayer
{
    public static MainLayer instance;

    public override void Awake() => instance = this;

    public void HeroItemInit() { }
}
