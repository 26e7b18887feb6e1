namespace RirizidOriduv;

/// <summary>A sign of the interface that turns thin while a guard stands behind it.</summary>
public class SeeThrough : Component
{
    const float Thin = 0.2f, Speed = 5, Around = 50;

    public CanvasGroup group;
    EnemyCtrl[] guards = [];

    public override void LateUpdate()
    {
        // They come after this.
        if (guards.Length == 0) guards = EnemyCtrl.All();
        group.alpha = Maths.MoveTowards(group.alpha, Array.Exists(guards, Hides) ? Thin : 1, Speed * Clock.deltaTime);
    }

    bool Hides(EnemyCtrl guard)
    {
        if (guard.isDead) return false;
        var place = (Rectangle)transform;
        Vector3 onScreen = Camera.main.WorldToScreenPoint(guard.transform.position + Vector3.up);
        if (!place.ScreenToLocal(onScreen, GetComponentInParent<Canvas>().worldCamera, out Vector2 at)) return false;
        return Math.Abs(at.x) < place.rect.width / 2 + Around && Math.Abs(at.y) < place.rect.height / 2 + Around;
    }
}
