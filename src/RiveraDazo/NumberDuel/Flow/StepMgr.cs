namespace NumberDuelEnter;

/// <summary>The stairs behind the board. Each is there once the player has come to its place.</summary>
public class StepMgr : Singleton<StepMgr>
{
    public List<StepItemView> stepList = new();

    public void Init() { }
    public void Clear() { }

    public void InitStep()
    {
        stepList.Clear();
        foreach (Transform child in Util.GetChildControl<Transform>(LevelMgr.Instance.curLevel, "steps"))
            if (child.name.Contains("step")) stepList.Add(new StepItemView { ItemGO = child.gameObject });
    }

    /// <summary>Builds one stair at most.</summary>
    public void CheckPlayerPass()
    {
        float z = PlayerMgr.Instance.Player.transform.position.z;
        StepItemView passed = stepList.Find(step => !step.IsShow && step.ItemGO.transform.position.z <= z);
        if (passed is null) return;
        PlayerMgr.Instance.CreateStairs(passed.ItemGO.transform.GetChild(0).gameObject);
        passed.IsShow = true;
        stepList.Remove(passed);
    }
}
