using System.Globalization;

namespace RirizidOriduv;

/// <summary>Shows how many guards are left, or just that the way is closed, and then that it is free.</summary>
public class UpdateEnemy : Component
{
    EnemyCtrl[] mEnemyArr = [];
    Door[] doors;
    public GameObject coin, img;

    /// <summary>The way is free only when the doors before it are open too.</summary>
    public bool countsDoors;

    public override void Update()
    {
        // They come after this.
        if (mEnemyArr.Length == 0) mEnemyArr = EnemyCtrl.All();
        int left = mEnemyArr.Count(e => !e.isDead);
        bool isFree = left == 0 && !(countsDoors && (doors ??= FindObjects<Door>()).Any(d => !d.isOpen));
        coin.SetActive(!isFree);
        img.SetActive(isFree);
        if (coin.TryGetComponent(out Label count)) count.text = left.ToString(CultureInfo.InvariantCulture);
    }
}
