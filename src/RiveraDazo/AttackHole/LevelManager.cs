namespace AttackHole;

/// <summary>On the level's root: its first child is the list of weapons, its second holds all that lies around.</summary>
public class LevelManager : Component
{
    public override void Awake() => GameManager.Getinstance.levelManager = this;

    /// <summary>Clears the ground for the fight.</summary>
    public void ClearWeapon() => transform.GetChild(1).gameObject.SetActive(false);
}
