/*
 * Keeps the level's number and hint finger where static callers reach them; Init shows the finger
 * only if Awake has stored it before.
 */
namespace DuZhuTa;

public class LevelEnter : Component
{
    public static int level = 1;

    /// <summary>The finger that shows the first move.</summary>
    static GameObject shouzhi;

    public GamePanel GamePanel;
    public GameObject shouzhiObj;

    public override void Awake()
    {
        shouzhi = shouzhiObj;
        Persist(gameObject);
    }

    public override void OnDestroy()
    {
        // When the next level's Awake has already put its own finger here, the old level must not
        // clear it.
        if (ReferenceEquals(shouzhi, shouzhiObj)) shouzhi = null;
    }

    public void Init(int levelId, Dictionary<string, Action> btnLable)
    {
        level = levelId;
        GamePanel.Init(levelId, btnLable);
        if (shouzhi != null) shouzhi.SetActive(true);
    }

    public static void HideHint()
    {
        if (shouzhi != null) shouzhi.SetActive(false);
    }
}
