namespace DrawPunchEnter;

/// <summary>On the boss: tells whom one of his axes has touched.</summary>
public class BossWeaponProxy : Component
{
    public List<Transform> weaponList = new();

    [NotStored] public Action<GameObject> playerEnter;

    public override void Awake()
    {
        foreach (Transform weapon in weaponList) weapon.GetComponent<BossCollider>().playerEnter += OnPlayerEnter;
    }

    public void OnPlayerEnter(GameObject obj) => playerEnter?.Invoke(obj);
}
