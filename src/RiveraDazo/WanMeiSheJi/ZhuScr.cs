namespace WanMeiSheJi;

/// <summary>A line of sight: a thin object one metre long, stretched to the first thing it meets, with a copy of itself for each bounce.</summary>
public class ZhuScr : Component
{
    const int Bounces = 20;
    const float Open = 20;

    /// <summary>Where an end marker waits that has nothing to mark.</summary>
    static readonly Vector3 away = Vector3.one * 1000;

    /// <summary>Marks whom the line ends on.</summary>
    public GameObject lightball;

    /// <summary>The way of the last shot: where it hit, bounce by bounce.</summary>
    [NotStored] public List<Vector3> vecarr = new();

    /// <summary>What the last shot ends on, if anything.</summary>
    [NotStored] public GameObject mingzhongd;

    /// <summary>A line for each bounce, made when first needed.</summary>
    [NotStored] public List<GameObject> zhuarr = new();

    /// <summary>The marker must not be stretched with the line.</summary>
    public override void Awake() => lightball.transform.SetParent(transform.parent);

    public void SheChu() => Follow(null);

    public void SheJi()
    {
        // The arrow of the last shot may still be on its way.
        vecarr = new List<Vector3>();
        mingzhongd = null;
        Follow(vecarr);
    }

    /// <summary>Draws the line as it lies now.</summary>
    /// <param name="way">Takes all points, for a shot.</param>
    void Follow(List<Vector3> way)
    {
        Vector3 direction = transform.forward;
        if (!SheDian(transform.position, direction, out RayHit hit))
        {
            transform.localScale = new Vector3(1, 1, Open);
            return;
        }
        transform.localScale = new Vector3(1, 1, hit.distance);
        way?.Add(hit.point);
        for (int bounce = 0; ; bounce++)
        {
            if (Ends(hit.gameObject))
            {
                for (int i = bounce; i < zhuarr.Count; i++) zhuarr[i].SetActive(false);
                DingDian(hit.gameObject.CompareTag("tag22") && hit.gameObject.name != "xi" ? away : hit.point);
                if (way is not null) mingzhongd = hit.gameObject;
                return;
            }
            if (bounce == Bounces) return;
            direction = Reflect(direction, hit.normal);
            Vector3 from = hit.point;
            if (!SheDian(from, direction, out hit)) return;
            Stretch(bounce, from, hit);
            way?.Add(hit.point);
        }
    }

    static bool Ends(GameObject thing) => thing.CompareTag("tag22") || thing.CompareTag("tag24") || thing.CompareTag("tag25") || thing.CompareTag("tag26");

    void Stretch(int bounce, Vector3 from, in RayHit to)
    {
        if (bounce == zhuarr.Count)
        {
            GameObject piece = Copy(gameObject, transform.parent);
            // It is only looked at.
            DestroyNow(piece.GetComponent<ZhuScr>());
            zhuarr.Add(piece);
        }
        GameObject line = zhuarr[bounce];
        line.SetActive(true);
        line.transform.position = from;
        line.transform.LookAt(to.point);
        line.transform.localScale = new Vector3(1, 1, to.distance);
    }

    public void DingDian(Vector3 point)
    {
        if (Vector3.Distance(lightball.transform.position, point) > 0.1f) lightball.transform.position = point;
    }

    public static Vector3 Reflect(Vector3 direction, Vector3 normal) => Vector3.Reflect(direction, normal);

    public static bool SheDian(Vector3 origin, Vector3 direction, out RayHit hit) => Physics.Raycast(origin, direction, out hit, layers: Physics.AllLayers);

    public void HideZhu() => Show(false);
    public void ShowZhu() => Show(true);

    void Show(bool on)
    {
        gameObject.SetActive(on);
        lightball.SetActive(on);
        foreach (GameObject line in zhuarr) line.SetActive(on);
    }

    public GameObject MingZhong() => mingzhongd;
}
