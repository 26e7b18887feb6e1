namespace GoodMiner;

/// <summary>The man at the crank: one sees in his face how heavy the catch is, and how the level ended.</summary>
public class Miner : Component
{
    const float Heavy = 1.2f;

    /// <summary>Shown when the level is won, and when it is lost.</summary>
    public GameObject feast, misery;

    BoneFigure figure;

    public override void Awake() => figure = GetComponent<BoneFigure>();

    public override void Update()
    {
        DataManager data = GI.Data;
        bool isOver = data.CurState == CurState.End, isWon = data.LevelMoney >= data.TargetMoney;
        Show(feast, isOver && isWon, "win.mp3");
        Show(misery, isOver && !isWon, "lose.mp3");
        string clip = isOver ? isWon ? "glad" : "sad" : Work();
        if (figure.current != clip) figure.Play(clip, 0);
    }

    static void Show(GameObject ending, bool isOn, string sound)
    {
        if (ending.activeSelf == isOn) return;
        ending.SetActive(isOn);
        if (isOn) GI.AudioMgr.PlayEffect(sound);
    }

    static string Work() => MachineCtrl.instance.CurState switch
    {
        MachineState_Extend => "throw",
        MachineState_Shrink => IsHeavy() ? "heave" : "pull",
        _ => "idle",
    };

    static bool IsHeavy()
    {
        var caught = MachineCtrl.instance.oreHookRoot.GetComponentInChildren<OreView>();
        return caught != null && caught.oreCtrl.data.Mass > Heavy;
    }
}
