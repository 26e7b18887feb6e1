namespace DedoDaDazu;

/// <summary>One box of the board, with what lies in it.</summary>
public class DrawBox : Component
{
    /// <summary>A stroke may come here.</summary>
    [NotStored] public bool canDraw;
    [NotStored] public PropName propName;

    /// <summary>From 0, at the top and at the left.</summary>
    [NotStored] public int line, column;
    [NotStored] public PropBase prop;

    /// <summary>The prop hangs here.</summary>
    public Transform Model;

    /// <summary>The part of a stroke that begins here, if any.</summary>
    [NotStored] public LineRenderer LineRenderer;

    static string TemplateOf(PropName prop) => prop is >= PropName.Weapon_1 and <= PropName.Weapon_10
        ? prop + "_" + GandryToolKit.Instance.GetCharacterModelName(GameManager.Instance.playerName)
        : prop.ToString();

    public void Init()
    {
        GetComponentInChildren<SpriteRenderer>().sprite = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().mapController.drawBoxSprite;
        canDraw = true;
        prop = Copy(DedoDaDazuEnter.allPrefabs.GetPrefab(TemplateOf(propName)), Model).GetComponent<PropBase>();
    }

    public void EnterDrawState()
    {
        GameManager.PlaySound("Draw");
        Hop();
    }

    public void ExitDrawState() => GameManager.PlaySound("LostDraw");

    /// <summary>What is here answers the finger.</summary>
    public void Hop()
    {
        Tweens.Stop(Model, true);
        Model.PunchScale(Vector3.one * 0.25f, 0.2f, 4);
    }

    /// <summary>A new piece of the stroke, which ends where it begins.</summary>
    public LineRenderer StartLine()
    {
        LineRenderer = MakeLine();
        return LineRenderer;
    }

    public LineRenderer MakeLine()
    {
        var made = Copy(DedoDaDazuEnter.allPrefabs.GetPrefab("Line"), transform).GetComponent<LineRenderer>();
        made.transform.localPosition = Vector3.zero;
        return made;
    }

    public void DropLine()
    {
        if (LineRenderer != null) Destroy(LineRenderer.gameObject);
        LineRenderer = null;
    }
}
