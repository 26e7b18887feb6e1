namespace BrickRunnerEnter;

/// <summary>Seen from this level on, so that a new player does not meet everything at once.</summary>
public class FromLevel : Component
{
    public int level;

    public override void Awake() => gameObject.SetActive(AppData.instance.lv_Id >= level);
}
