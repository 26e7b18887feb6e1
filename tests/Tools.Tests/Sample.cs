/*
 * Offers components and an asset whose fields range over numbers, an enum, lists, nested objects
 * and references. Gate's three methods append to the static list heard, so calls from several
 * gates land in one list in call order.
 */
namespace Sample;

public enum Mood { Calm, Wild }

[Serializable]
public class Prize
{
    public string name;
    public int count = 1;
}

/// <summary>Uses each kind of stored field once.</summary>
public class Gate : Component
{
    public static readonly List<string> heard = new();

    public float speed = 1;
    public Mood mood;
    public Color color;
    public LayerMask hits;
    public Curve fade;
    public string title;
    public List<Prize> prizes;
    public GameObject bullet;
    public Bell bell;
    public TextAsset table;
    public Balance balance;
    /// <summary>
    /// Private, but marked with Stored; Secret gives outside code a way to read the value.
    /// </summary>
    [Stored("secret")] int hidden = 7;
    public int Secret => hidden;

    /// <summary>
    /// Reads prizes.Count, so the list must be filled in before Awake runs; null would throw.
    /// </summary>
    public override void Awake() => heard.Add("awake with " + prizes.Count + " prizes");
    public void OpenLevel(int level) => heard.Add("level " + level);
    public void Strike() => heard.Add("strike on " + name);
}

/// <summary>Stands for a button: something with an event that templates bind to.</summary>
public class Bell : Component
{
    public BoundEvent onClick = new();
    public BoundEvent<float> onTurn = new();
}

public class Balance : DataAsset
{
    public int lives = 3;
    public Balance harder;
    [NotStored] public bool enabledOnce;
    public override void OnEnable() => enabledOnce = true;
}
