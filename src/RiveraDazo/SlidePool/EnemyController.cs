namespace SlidePoolEnter;

/// <summary>One of those who belong into the pool.</summary>
public class EnemyController : HumanController
{
    /// <summary>In the order of the sheet, from 0.</summary>
    [NotStored] public int id;

    public void SetId(int id) => this.id = id;
    public void SetMapPos(int x, int y) => (mapx, mapy) = (x, y);
}
