/*
 * Makes bullets from the templates in bulletList and tracks the live ones. CreateOne registers a
 * bullet, and the bullet's restore takes it off again.
 */
namespace RuduvOdururoEnter;

public class BulletPool : BaseBehavior
{
    public static BulletPool _instance;

    public List<GameObject> bulletList = new();

    /// <summary>Those that fly.</summary>
    public List<GameObject> createBulletList = new();

    public override void OnEnable() => _instance = this;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    /// <summary>Whoever fires says whose it is and turns it.</summary>
    public BulletItem CreateOne(Vector3 target, int index)
    {
        GameObject made = Copy(bulletList[index], transform);
        made.SetActive(true);
        made.transform.position = target;
        var bullet = made.GetComponent<BulletItem>();
        bullet.Info();
        // Until it is listed here, a bullet ignores whatever it touches.
        createBulletList.Add(made);
        return bullet;
    }

    public void DesObjAll()
    {
        // restore removes from this very list, so the loop needs a copy.
        foreach (GameObject bullet in createBulletList.ToArray())
            if (bullet != null) bullet.GetComponent<BulletItem>().restore();
        createBulletList = new();
    }
}
