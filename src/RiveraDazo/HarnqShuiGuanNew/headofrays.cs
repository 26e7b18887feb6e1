namespace HarnqShuiGuanNew;

/// <summary>A pipe with two or three ends, or the one end below a tree. In each frame it feels for neighbours that have water.</summary>
public class headofrays : Component
{
    /// <summary>What a pipe shows without water. Later that is its last water.</summary>
    public Color nowatercolor;

    /// <summary>The spring whose colour the tree needs.</summary>
    public waterstart sourceofwaterforcolor;

    /// <summary>Drawn after the water once some has come.</summary>
    public Material[] maskMaterials;

    [NotStored] public Transform scanner1, scanner2, scanner3;
    [NotStored] public RayHit ray1, ray2, ray3;
    [NotStored] public float distance;

    [NotStored] public GameObject waterpath;
    [NotStored] public Color watercolor;
    [NotStored] public bool waterinthis;

    /// <summary>The spring or pipe that gives the water.</summary>
    [NotStored] public GameObject watercameinbecause;
    [NotStored] public Vector3 WaterCameInPos;

    /// <summary>Null for pipes.</summary>
    [NotStored] public GameObject tree;

    /// <summary>The tree is not in bloom.</summary>
    [NotStored] public bool sender;
    [NotStored] public Color watercolorthisneeds;
    [NotStored] public FlowerAnimation[] FlowerAnimation;

    internal ShuiDao path;
    Material shown;

    public override void Start()
    {
        Transform tile = transform.parent;
        sender = true;
        distance = Flow.Reach;
        waterpath = tile.GetChild(0).GetChild(0).gameObject;
        path = waterpath.GetComponent<ShuiDao>();
        shown = waterpath.GetComponent<MeshRenderer>().material;
        shown.color = nowatercolor;

        scanner1 = transform.GetChild(0);
        if (transform.childCount > 1) scanner2 = transform.GetChild(1);
        if (transform.childCount > 2) scanner3 = transform.GetChild(2);
        if (transform.childCount > 1) return;
        tree = tile.GetChild(2).gameObject;
        FlowerAnimation = tile.GetComponentsInChildren<FlowerAnimation>();
        watercolorthisneeds = sourceofwaterforcolor.startcolor;
        HarnqShuiGuanNewLevel.Instance.Checker.nooftrees++;
    }

    public override void Update()
    {
        (ray1, ray2, ray3) = (Flow.Feel(scanner1, distance), Flow.Feel(scanner2, distance), Flow.Feel(scanner3, distance));
        if (ray1.collider == null && ray2.collider == null && ray3.collider == null) LoseWater();
        else
        {
            _ = TakeFromSource(ray1) || TakeFromSource(ray2) || TakeFromSource(ray3);
            TakeThrough(ray1, Flow.IsTunnel(ray1));
            // Kept: the second end of a pipe with two ends knows a bridge by the name of its end.
            TakeThrough(ray2, transform.childCount == 2 ? ray2.collider != null && ray2.collider.name == "tunnel" : Flow.IsTunnel(ray2));
            TakeThrough(ray3, Flow.IsTunnel(ray3));
        }
        if (tree != null) Grow();
        if (watercameinbecause != null && !Flow.HasWater(watercameinbecause)) LoseWater();

        if (!waterinthis) path.CloseWater();
        else if (Flow.IsFilled(watercameinbecause)) ShowWater();
    }

    /// <summary>A spring always wins.</summary>
    bool TakeFromSource(RayHit hit)
    {
        if (!Flow.IsSource(hit)) return false;
        GameObject source = Flow.Owner(hit);
        Take(hit, source.GetComponent<waterstart>().startcolor, source);
        return true;
    }

    /// <summary>From a pipe or a bridge. The first water stays, whatever comes later.</summary>
    void TakeThrough(RayHit hit, bool isTunnel)
    {
        if (waterinthis || !Flow.IsPipe(hit)) return;
        if (isTunnel)
        {
            tunnel bridge = Flow.TunnelOf(hit);
            if (bridge.waterinthis && Flow.IsFed(bridge.watercameinbecause)) Take(hit, bridge.watercolor, bridge.watercameinbecause);
        }
        else if (Flow.Owner(hit).TryGetComponent(out headofrays pipe) && Flow.IsFed(pipe.gameObject)) Take(hit, pipe.watercolor, pipe.gameObject);
    }

    void Take(RayHit hit, Color color, GameObject provider)
    {
        (waterinthis, watercolor, watercameinbecause, WaterCameInPos) = (true, color, provider, hit.transform.position);
        shown.color = color;
    }

    void LoseWater()
    {
        (waterinthis, watercameinbecause) = (false, null);
        shown.color = nowatercolor;
    }

    void ShowWater()
    {
        foreach (Material mask in maskMaterials) mask.renderQueue = 3002;
        path.OpenWater(WaterCameInPos);
        shown.color = nowatercolor = watercolor;
    }

    void Grow()
    {
        bool isRight = waterinthis && watercolor == watercolorthisneeds;
        if (isRight && sender && Flow.IsFilled(watercameinbecause))
        {
            sender = false;
            checker counter = HarnqShuiGuanNewLevel.Instance.Checker;
            counter.connectingtrees++;
            counter.match();
            Animate("scaleup");
            foreach (FlowerAnimation flower in FlowerAnimation) flower.Open();
            AudioManager.Instance.Play("treebloom");
        }
        // Other water may take the place of the right one between two frames.
        else if (!isRight && !sender)
        {
            sender = true;
            HarnqShuiGuanNewLevel.Instance.Checker.connectingtrees--;
            Animate("scaledown");
            foreach (FlowerAnimation flower in FlowerAnimation) flower.Close();
        }
    }

    void Animate(string trigger) => tree.transform.GetChild(0).GetComponent<Animator>().SetTrigger(trigger);
}
