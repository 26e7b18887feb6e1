namespace DedoDaDazu;

/// <summary>The hero: he grows with his number.</summary>
public class Player : Character
{
    const int AboveBoard = 5;

    /// <summary>Of the enemy's size: how large he becomes before he is his equal.</summary>
    const float AlmostEqual = 0.9f;

    /// <summary>How much larger he is from then on.</summary>
    const float Superior = 0.14f;

    public override void Start()
    {
        base.Start();
        foreach (SpriteRenderer part in GetComponentsInChildren<SpriteRenderer>(true)) part.sortingOrder += AboveBoard;
        SetOutLineActive(false);
        onFail += () => GameManager.PlaySound("PlayerDie");
        propBase.atkText.color = new Color(0, 1, 0);
        SetTeam(Team.Blue);
        GameManager.Instance.OnGameOver += StandStill;
        onFail += () => this.NewDelay(0.5f, ShowCross);
        OnATKChange += Grow;
        GameObject dust = ObjectPoolManager.Instance.Spawn("TailGas");
        dust.transform.SetParent(model, false);
        dust.transform.localPosition = Vector3.zero;
    }

    void StandStill(bool isWon)
    {
        if (this == null) return;
        Tweens.Stop(transform);
        IsMove(false);
    }

    void ShowCross()
    {
        Transform cross = ObjectPoolManager.Instance.Spawn("Fork").transform;
        cross.position = transform.position;
        Vector3 size = cross.localScale;
        cross.localScale = Vector3.zero;
        cross.TweenScale(size, 0.2f).Ease(Ease.BackOut);
    }

    void Grow(int number)
    {
        LevelConfigCSVType level = CSVManager.Instance.levelConfigs;
        transform.TweenScale(SizeFor(number, level.EnemyATK, level.EnemyScale), 0.1f);
    }

    public static float SizeFor(int number, int enemy, float enemySize) =>
        number < enemy ? 1 + (enemySize * AlmostEqual - 1) * Math.Clamp((float)number / enemy, 0, 1) : enemySize + Superior;

    public void SetOutLineActive(bool isActive)
    {
        GameManager materials = GameManager.Instance;
        foreach (SpriteRenderer part in GetComponentsInChildren<SpriteRenderer>(true)) part.sharedMaterial = isActive ? materials.outlineMaterial : materials.notOutlineMaterial;
    }
}
