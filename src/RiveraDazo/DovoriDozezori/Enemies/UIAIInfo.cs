namespace DovoriDozezoriEnter;

/// <summary>A badge of an enemy on the screen.</summary>
[Serializable]
public class UIAIInfo
{
    public GameObject aiTopHp;
    public Image aiHPImg;
    public Label aiHPText;
}
