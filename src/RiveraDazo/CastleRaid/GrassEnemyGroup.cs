namespace CastleRaid;

/// <summary>Foes that wake together, when the first soldier comes into their area.</summary>
public class GrassEnemyGroup : Component
{
    public GrassGameController Controller;

    /// <summary>Soldiers head for these foes before they fight.</summary>
    public bool EnemyGroupMain;

    List<GrassEnemy> _controlEnemys = new();

    public override void Awake()
    {
        _controlEnemys = [.. GetComponentsInChildren<GrassEnemy>()];
        foreach (GrassEnemy enemy in _controlEnemys) enemy.group = this;
    }

    public void StartFight()
    {
        foreach (GrassEnemy enemy in _controlEnemys) enemy.Fight();
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!other.TryGetComponent(out GrassSodier _)) return;
        StartFight();
        GetComponent<Collider2D>().enabled = false;
    }

    public void OnEnemyDie(GrassEnemy enemy)
    {
        _controlEnemys.Remove(enemy);
        Controller.RecreaceEnemy(enemy);
    }
}
