namespace DovoriDozezoriEnter;

public class AiBulletPool : Factory<AiBulletPool, AiBullet>
{
    public Vector3 scaleV3 = Vector3.one;
    public Rotation qu0 = Rotation.identity;

    /// <summary>The push for the next grenade that is thrown.</summary>
    [NotStored] public Vector3 explosionPos;

    /// <param name="startObj">The muzzle.</param>
    /// <param name="target">What it hangs on; none: the pool.</param>
    /// <param name="explodeTime">Frames until a grenade explodes.</param>
    /// <param name="front">A grenade that goes straight to the hero.</param>
    public GameObject CreateBullet(int index, GameObject startObj, Vector3 bulletEnd, float atk, Transform target, float speed, int explodeTime, bool front)
    {
        GameObject made = Copy(itemPrefab[index], target == null ? transform : target);
        made.transform.localScale = scaleV3;
        made.transform.SetPose(startObj.transform.position, qu0);
        AiBullet bullet = made.GetComponent<AiBullet>();
        if (index is 0 or 1 or 4) bullet.Init(index, bulletEnd, atk, 15, 0, false);
        else if (index is 2 or 3 or 5) bullet.Init(index, bulletEnd, atk, speed, explodeTime, front);
        return made;
    }
}
