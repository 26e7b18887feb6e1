namespace WexloShadowTrick;

/// <summary>The room: its lamp and walls, the places for the thing and its shadow, and the guides of the first levels.</summary>
public class LevelEnter : Component
{
    const int LevelsInARoom = 2;

    public Label levelName;

    /// <summary>The copy of the level.</summary>
    [NotStored] public GameObject levelNode;

    /// <summary>The feast at the end.</summary>
    public GameObject winpar;

    /// <summary>What is on with the lamp.</summary>
    public GameObject[] lights = [];

    /// <summary>One of them is the level's wall.</summary>
    public GameObject[] backGrounds = [];
    public Color[] colors = [];

    /// <summary>Of the shadow on the wall, and its picture for each wall.</summary>
    public Material mat;
    public Texture[] shadowTextures = [];

    /// <summary>Hands: one drags, the second taps the flip button, the third drags at the left edge.</summary>
    public Transform hand, hand2, hand3;

    /// <summary>Around the flip button.</summary>
    public Transform circle;

    /// <summary>Shows where the left edge is.</summary>
    public Transform tipImage;
    public Label tipText, tipText2, tipText3, tipText4;

    /// <summary>Degrees that are left.</summary>
    public Label angleText;
    public TextAsset textAsset;

    /// <summary>Where the thing stands that throws the shadow, and how large it is.</summary>
    public Transform blackNode;

    /// <summary>The level's number hangs here.</summary>
    public Transform levelPosNode;
    public SoundSource musicAS, effectAS;

    /// <summary>Of the wall.</summary>
    [NotStored] public int num;

    public void Init(int levelId, Dictionary<string, Action> actions, GameObject levelNode)
    {
        musicAS.volume = WexloShadowTrickEnter.bgmVolume;
        effectAS.volume = WexloShadowTrickEnter.effectVolume;
        levelName.text = levelId.ToString();
        this.levelNode = Copy(levelNode, transform);

        foreach (GameObject wall in backGrounds) wall.SetActive(false);
        num = (levelId - 1) / LevelsInARoom % backGrounds.Length;
        backGrounds[num].SetActive(true);
        mat.SetTexture("_MainTex", shadowTextures[num]);

        WexloShadowTrickEnter.Instance.InitLevel(textAsset);
        Input.multiTouchEnabled = false;
    }

    public int GetNum() => num;

    public void SetLightActive(bool isActive)
    {
        foreach (GameObject light in lights) light.SetActive(isActive);
    }
}
