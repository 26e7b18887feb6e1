namespace GoodMiner;

/// <summary>The field, and the numbers above it.</summary>
public class GameCanvas : BaseMonoBehaviour
{
    public Canvas uiCanvas;

    /// <summary>Ores lie below the second; the first is for those without a place yet.</summary>
    public Transform tempPoolRoot, OrePool;

    /// <summary>(Two of these names are misspelt in the templates.)</summary>
    public Label levelText, hookCountText, levelMoenyText, targetMoenyText;

    /// <summary>The target's text, and the stroke before it.</summary>
    public GameObject wanted;

    /// <summary>The miner; he moves by himself.</summary>
    public BoneFigure skeletonGraphic;

    public override void Start()
    {
        AddEvent(typeof(EventConfig.RefreshLevelEvent), _ => RefreshLevelEventHandler());
        AddEvent(typeof(EventConfig.RefreshHookCountEvent), _ => RefreshHookCountEventHandler());
        RefreshLevelEventHandler();
        RefreshHookCountEventHandler();
    }

    void RefreshLevelEventHandler()
    {
        DataManager data = GI.Data;
        bool isGuided = data.level == 1;
        levelText.text = data.level.ToString();
        levelMoenyText.text = isGuided ? "0" : data.LevelMoney.ToString();
        targetMoenyText.text = isGuided ? "0" : data.TargetMoney.ToString();
        // The lesson wants no sum: one diamond fills the purse.
        levelMoenyText.enabled = !isGuided;
        if (wanted != null) wanted.SetActive(!isGuided);
    }

    void RefreshHookCountEventHandler() => hookCountText.text = " " + GI.Data.hookCount;

    /// <summary>The throw begins when the finger touches: the claw has swung on by the time it lifts.</summary>
    public override void OnPointerDown(PointerEvent eventData) => MachineCtrl.instance.CurState?.OnPointerClick(eventData);
}
