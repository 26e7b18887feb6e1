namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Whatever lies at the target: the phone has to be shaken when the sand has run out.</summary>
public class ShakeLevelBehavior1 : SandGlassLevelBehavior
{
    public List<GameObject> Items;

    /// <summary>What the phone has to feel at least, in parts of its weight.</summary>
    public float strength;

    protected override List<GameObject> things => Items;

    protected override void Judge()
    {
        Vector3 felt = Input.acceleration;
        isPassed = felt.x > strength || felt.y > strength || felt.z > strength;
        if (!isPassed)
        {
            Refuse();
            return;
        }
        tempPoses.Clear();
        JudgePass();
    }

    protected override void JudgePass()
    {
        if (this != null && isPassed)
        {
            SwitchAnimation("Target", false);
            SwitchAnimation("SleepingBaby", true);
        }
        base.JudgePass();
    }

    static void SwitchAnimation(string thing, bool on)
    {
        if (GameObject.Find(thing).Exists(out GameObject found) && found.TryGetComponent(out Animator animator)) animator.enabled = on;
    }
}
