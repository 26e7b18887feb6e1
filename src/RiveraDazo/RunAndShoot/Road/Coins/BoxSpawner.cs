using System.Collections;

namespace RunAndShootEnter;

/// <summary>Places treasure boxes beside the hero while he waits for his run.</summary>
public class BoxSpawner : Component
{
    /// <summary>Before it there is nothing to spend gold on.</summary>
    const int FirstLevel = 5;

    public static BoxSpawner Instance;

    public GameObject boxPrefab;

    /// <summary>On show, if any.</summary>
    GameObject box;

    /// <summary>A <see cref="BoxType"/>.</summary>
    public int boxType;

    public override void Awake() => Instance = this;

    public override void OnEnable()
    {
        BoxMgr.Instance.OnBoxDisappearAction += DisappearBox;
        BoxMgr.Instance.OnCreateBoxAction += AutomaticCreateBox;
    }

    // The manager outlives the road.
    public override void OnDisable()
    {
        BoxMgr.Instance.OnBoxDisappearAction -= DisappearBox;
        BoxMgr.Instance.OnCreateBoxAction -= AutomaticCreateBox;
    }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.F3)) CreateBoxPrefab();
    }

    public void AutomaticCreateBox() => StartTask(CreateBoxCorotinue(5));

    public IEnumerator CreateBoxCorotinue(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        if (!UIMgr.Instance.IsHaveDlgOrTip()) CreateBoxPrefab();
    }

    public void CreateBoxPrefab()
    {
        if (box != null || MainWindow.Instance == null || !MainWindow.Instance.gameObject.activeInHierarchy || GameMgr.Instance.HeightestLevel < FirstLevel) return;
        box = Copy(boxPrefab, transform);
        box.transform.localPosition = Vector3.zero;
        boxType = BoxMgr.Instance.CreateBox();
        box.GetComponent<BoxPrefabClick>().InitData(boxType);
        PlayerController.Instance.PlayFrightAnimation();
        // Nobody asks for another one until this one is gone.
        BoxMgr.Instance.OnCreateBoxAction = null;
    }

    public void DisappearBox()
    {
        if (box == null) return;
        box.GetComponent<BoxPrefabClick>().DisappearEffect();
        box = null;
        BoxMgr.Instance.BoxDisappear();
        BoxMgr.Instance.OnCreateBoxAction += AutomaticCreateBox;
    }

    /// <returns>Something that makes him better costs more than he has.</returns>
    public bool IsContentCreateBox()
    {
        PlayerDataMgr data = PlayerDataMgr.Instance;
        return CurrencyMgr.Instance.GetGold < Math.Max(Math.Max(data.GetLevelUpDamageNeedCoin(), data.GetLevelUpHpNeedCoin()), data.GetLevelUpCoinMultiplierNeedCoin());
    }
}
