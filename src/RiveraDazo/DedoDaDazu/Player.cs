namespace DedoDaDazu;

/// <summary>The hero: he grows with his number.</summary>
public class Player : Character
{
    const int AboveBoard = 5, BehindBody = 8;
    const float GrowSeconds = 0.1f;

    /// <summary>Of the weapons on his back, in degrees.</summary>
    const float FirstAngle = -120, FanAngle = 175, GoldenAngle = FanAngle * 0.618f;

    /// <summary>Of the enemy's size: how large he becomes before he is his equal.</summary>
    const float AlmostEqual = 0.9f;

    /// <summary>How much larger he is from then on.</summary>
    const float Superior = 0.14f;

    Transform loot, cross;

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
        onFail += DropLoot;
        GameObject dust = ObjectPoolManager.Instance.Spawn("TailGas");
        dust.transform.SetParent(model, false);
        dust.transform.localPosition = Vector3.zero;
    }

    /// <summary>In his box he is small, so that his number has room there. Now he takes his full size.</summary>
    public void LeaveBox() => model.TweenScale(1, GrowSeconds).OnUpdate(UpdateATKTextPos);

    /// <summary>What he has picked up stands out behind his back, all around.</summary>
    public void Carry(Sprite weapon)
    {
        if (loot == null)
        {
            loot = new GameObject("loot").transform;
            loot.SetParent(model, false);
        }
        var carried = new GameObject("weapon").AddComponent<SpriteRenderer>();
        (carried.sprite, carried.drawing, carried.size, carried.sortingOrder) = (weapon, SpriteDrawing.Sliced, Vector2.one * 0.6f, BehindBody);
        // Each stands in the widest gap that the ones before have left.
        float angle = FirstAngle + loot.childCount * GoldenAngle % FanAngle;
        Transform place = carried.transform;
        place.SetParent(loot, false);
        Rotation turn = Rotation.Euler(0, 0, angle);
        (place.localRotation, place.localPosition) = (turn, new Vector3(0.04f, 0.36f, 0) + turn * new Vector3(0.24f, 0.24f, 0));
        place.PunchScale(Vector3.one * 0.6f, 0.25f, 4);
    }

    void DropLoot()
    {
        if (loot != null) loot.TweenLocalRotation(new Vector3(0, 0, -88), 0.3f).Ease(Ease.QuadIn);
    }

    void StandStill(bool isWon)
    {
        if (this == null) return;
        Tweens.Stop(transform);
        IsMove(false);
    }

    void ShowCross()
    {
        cross = ObjectPoolManager.Instance.Spawn("Fork").transform;
        cross.position = transform.position;
        Vector3 size = cross.localScale;
        cross.localScale = Vector3.zero;
        cross.TweenScale(size, 0.2f).Ease(Ease.BackOut);
    }

    /// <summary>Nothing marks the place of one who begins anew.</summary>
    public override void OnDestroy()
    {
        if (cross != null) Destroy(cross.gameObject);
    }

    void Grow(int number)
    {
        LevelConfigCSVType level = CSVManager.Instance.levelConfigs;
        transform.TweenScale(SizeFor(number, level.EnemyATK, level.EnemyScale), GrowSeconds);
        Transform text = propBase.atkText.transform;
        Tweens.Stop(text, true);
        text.PunchScale(text.localScale * 0.5f, 0.2f, 4);
    }

    public static float SizeFor(int number, int enemy, float enemySize) =>
        number < enemy ? 1 + (enemySize * AlmostEqual - 1) * Math.Clamp((float)number / enemy, 0, 1) : enemySize + Superior;

    public void SetOutLineActive(bool isActive)
    {
        GameManager materials = GameManager.Instance;
        foreach (SpriteRenderer part in GetComponentsInChildren<SpriteRenderer>(true)) part.sharedMaterial = isActive ? materials.outlineMaterial : materials.notOutlineMaterial;
    }
}
