namespace vuskPimzoDTZEnter;

/// <summary>What a scene shows while the next one loads. It holds these parts and does nothing with them.</summary>
public class FlashScene : Component
{
    public string sceneLoad = "scene name";
    public float delay = 2;
    public GameObject LoadingObj;
    public Slider slider;
    public Label progressText;
}
