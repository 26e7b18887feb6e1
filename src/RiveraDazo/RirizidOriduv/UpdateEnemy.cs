using System.Globalization;

namespace RirizidOriduv;

/// <summary>Shows how many guards are left, or just that the way is closed, and then that it is free.</summary>
public class UpdateEnemy : Component
{
    EnemyCtrl[] mEnemyArr = [];
    public GameObject coin, img;

    public override void Update()
    {
        // They come after this.
        if (mEnemyArr.Length == 0) mEnemyArr = GameObject.FindAllWithTag("Enemy").Select(e => e.GetComponent<EnemyCtrl>()).ToArray();
        int left = mEnemyArr.Count(e => !e.isDead);
        coin.SetActive(left > 0);
        img.SetActive(left == 0);
        if (left > 0 && coin.TryGetComponent(out Label count) && count != null) count.text = left.ToString(CultureInfo.InvariantCulture);
    }
}
