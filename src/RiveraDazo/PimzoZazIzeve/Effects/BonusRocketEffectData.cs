using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Effects;

/// <summary>Rockets that fly from one cell, alone or from a combination. Their template moves them, and ends the effect.</summary>
public class BonusRocketEffectData : Component
{
    public Vector2Int pos;

    /// <summary>Keeps columns from falling while it exists.</summary>
    public GameObject blockingObject;
    public RocketTrigger[] rockets = [];

    /// <summary>The two of a combination.</summary>
    public BonusItem[] bonusItems = [];
    public Action callBack;

    /// <summary>Seconds until what a rocket destroyed is back in the pool.</summary>
    public float delayToDestroy;
    public bool doubleBonus;
    public GameObject rockBombEffect, explosiveEffect;

    public Vector2Int Pos
    {
        get => pos;
        set
        {
            pos = value;
            foreach (RocketTrigger rocket in rockets) rocket.startPos = value;
        }
    }

    IEnumerable<RocketTrigger> columnRockets => rockets.Where(rocket => rocket.dir.y != 0);
    IEnumerable<RocketTrigger> rowRockets => rockets.Where(rocket => rocket.dir.x != 0);

    public void StartTriggerAllRockets()
    {
        foreach (RocketTrigger rocket in rockets) rocket.StartTrigger(this);
    }

    public void FinishTriggerAllRockets()
    {
        foreach (RocketTrigger rocket in rockets) rocket.Finish();
        callBack?.Invoke();
    }

    public void OnStartColumn()
    {
        foreach (RocketTrigger rocket in columnRockets) rocket.StartTrigger(this);
    }

    public void OnStartRow()
    {
        Log.Error("---------执行没有效果：" + rockets.Length);
        foreach (RocketTrigger rocket in rowRockets) rocket.StartTrigger(this);
    }

    public void OnFinishedColumn()
    {
        foreach (RocketTrigger rocket in columnRockets) rocket.Finish();
    }

    public void OnFinishedRow()
    {
        foreach (RocketTrigger rocket in rowRockets) rocket.Finish();
        callBack?.Invoke();
    }

    public void SetVertical()
    {
        foreach (RocketTrigger rocket in rockets) rocket.isVertical = true;
    }

    /// <param name="radius">Its own column and fewer than this many to each side.</param>
    public void BlockColumns(int radius)
    {
        GameObject[] columns = Field.Instance.blockColumn;
        for (int x = pos.x - radius + 1; x < pos.x + radius; x++)
            if (x >= 0 && x < columns.Length) columns[x] = blockingObject;
    }

    public void DoubleBomb()
    {
        Field.Instance.DestroyBombBomb(pos, bonusItems[0], bonusItems[1], null);
        BlockColumns(3);
    }

    // Two rockets: these three run side by side. The callbacks have no effect; the field is called.
    public void PlayRockRockBombStart(Action callback) => After(0.01f, () =>
    {
        OnFinishedColumn();
        OnStartRow();
    });

    public void PlayRockRockBombFinsish(Action callback) => After(0.02f, OnStartColumn);

    public void PlayRockRockBombEnd(Action callback) => After(2, () =>
    {
        OnFinishedRow();
        Destroy(gameObject);
    });

    public void PlayRockBombBomb()
    {
        DoubleBomb();
        After(0.11f, StartTriggerAllRockets);
        After(1.31f, () => Destroy(gameObject));
    }

    /// <summary>No task: those end when the game is put aside, and the columns would stay blocked.</summary>
    void After(float seconds, Action call) => Tweens.Later(seconds, call).TiedTo(this);

    public override void OnDestroy()
    {
        // Not when the whole game ends.
        if (LevelManager.Instance != null && LevelManager.Instance.isActiveAndEnabled) callBack?.Invoke();
    }
}
