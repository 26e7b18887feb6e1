namespace DovoriDozezoriEnter;

/// <summary>The stage of the menus: the chosen hero turns on it, with his weapon.</summary>
public class RewardPlayer : Component
{
    public static RewardPlayer instance;

    /// <summary>Two objects for each hero, three for each weapon.</summary>
    public List<GameObject> playerList = new(), playerList2 = new(), weaponList = new(), weaponList2 = new(), weaponList3 = new();
    public Animator anim1;

    /// <summary>The hero shown.</summary>
    public int index;

    /// <summary>Badges: of what is shown, and of trails.</summary>
    public List<GameObject> typeList = new(), trialList = new();
    public GameObject rotateObj;

    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 50;
    public Vector3 ve = Vector3.up;
    public string playerAnimName = "";

    public override void Awake() => instance = this;

    static void ShowOnly(int index, params List<GameObject>[] lists)
    {
        foreach (List<GameObject> list in lists)
            for (int i = 0; i < list.Count; i++) list[i].SetActive(i == index);
    }

    public void Init(int id, bool playAnim)
    {
        index = id;
        ShowOnly(id, playerList, playerList2);
    }

    public void ShowWeapon(int index)
    {
        ShowOnly(index, weaponList, weaponList2, weaponList3);
        PlayAnim();
    }

    /// <summary>Each weapon has a way of its own to be shown.</summary>
    public void PlayAnim()
    {
        int shown = weaponList.FindLastIndex(w => w.activeSelf);
        if (shown >= 0) playerAnimName = ((ShowPlayerAnimName)shown).ToString();
        anim1.Play(playerAnimName, 0, 0);
    }

    public void ShowType(int index) => ShowOnly(index, typeList);
    public void ShowTrialList(int index) => ShowOnly(index, trialList);

    public override void Update()
    {
        if (rotateObj != null && rotateObj.activeInHierarchy) rotateObj.transform.Rotate(ve * (rotateSpeed * Clock.deltaTime));
    }
}
