namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Pressing the right thing sends the "Paper" on its way.</summary>
public class ClickLevelBehavior2 : ClickLevelBehavior0
{
    protected override void Answer(GameObject obj) => GameObject.Find("Paper").GetComponent<MoveToTarget>().enabled = true;
}
