namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>What lies flat over the course.</summary>
public class UIRoot : Component
{
    public static UIRoot Instance;

    public Camera UICamera;

    /// <summary>The stick is placed in it.</summary>
    public Rectangle GameRT;

    /// <summary>Heroes put their names there, which are copies of the template.</summary>
    public Rectangle PlayerNameRoot;
    public GameObject PlayerNamePrefab;

    [NotStored] public Rectangle CanvasRT;

    public override void Awake()
    {
        Instance = this;
        CanvasRT = transform as Rectangle;
    }
}
