namespace RunAndShootEnter;

/// <summary>A word of praise, in the player's language.</summary>
public class Praise : Component
{
    /// <summary>From 1; the later, the higher.</summary>
    public int place = 1;

    public override void Awake() => GetComponent<Label>().text = RunAndShootEnter.Instance.praise.Split('|')[place - 1];
}
