namespace BrickRunnerEnter;

/// <summary>The health of an opponent. There are none.</summary>
[Serializable]
public class UIAIInfo
{
    public GameObject aiTopHp;
    public Image aiHPImg;
    public Label aiHPText;
}
