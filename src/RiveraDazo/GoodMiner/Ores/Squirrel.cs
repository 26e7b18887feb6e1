namespace GoodMiner;

/// <summary>An ore that crosses the field, and comes back on another lane as long as nobody catches it.</summary>
public class Squirrel : OreCtrl
{
    /// <summary>Ore types.</summary>
    public const int Plain = 12, WithDiamond = 13;

    const int RowHeight = 200;

    /// <summary>Beside the lowest row but two.</summary>
    public static readonly Vector2 InitPos = new(-800, 250);

    /// <summary>Kept: one flag a lane, which nothing reads.</summary>
    public static bool[] Locations;

    /// <summary>Its lane: two in each of four rows, the even one from the left, the odd one from the right.</summary>
    public int Location;
    public BoneFigure Graphic;
    public bool IsMoving;
    public Tween tween;

    public bool IsLeft
    {
        get => Location % 2 == 0;
        set => Locations[Location] = value;
    }

    public void Init()
    {
        view.rectTransform.anchoredPosition = new Vector2(IsLeft ? InitPos.x : -InitPos.x, InitPos.y + RowHeight - Location / 2 * RowHeight);
        view.transform.localScale = new Vector3(IsLeft ? -1 : 1, 1, 1);
        foreach (Graphic part in Graphic.GetComponentsInChildren<Graphic>(true)) part.maskable = false;
        Graphic.Play(data.Type == WithDiamond ? "walk02" : "walk", 0);
        MoveToTarget();
    }

    public void MoveToTarget()
    {
        if (IsMoving) return;
        IsMoving = true;
        tween = view.rectTransform.TweenAnchoredPositionAxis(0, IsLeft ? -InitPos.x : InitPos.x, Chance.Range(5, 10)).Ease(Ease.Linear).OnEnd(() =>
        {
            LevelGManager level = GameManager.Instance.levelManager;
            level.SquirrelQueue.Enqueue(data.Type);
            level.CheckQueue();
            level.oreList.Remove(this);
            ClearSelf();
        });
    }

    public void KillAnimation()
    {
        IsMoving = false;
        if (tween is not null) tween.Stop();
        tween = null;
    }

    public override void ClearSelf()
    {
        base.ClearSelf();
        KillAnimation();
    }
}
