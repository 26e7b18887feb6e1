namespace KnifeKing;

// However quickly somebody taps: the tables stay in the picture.
public partial class KnifeKingLevelEnter
{
    /// <summary>Metres that the knife rises above the tables around it, and how far behind and ahead of it these lie.</summary>
    const float Highest = 7, Behind = 3, Before = 7;

    /// <summary>Metres a second.</summary>
    const float Fall = 8;

    readonly List<Bounds> tables = new();

    void FindTables()
    {
        foreach (ColliderThing thing in levelParent.GetComponentsInChildren<ColliderThing>())
            if (thing.thingType == ThingType.Ground) tables.Add(thing.GetComponent<Collider>().bounds);
    }

    /// <summary>Lets the knife rise no faster than it may to turn round in time.</summary>
    void KeepLow()
    {
        if (Knife.Ins == null) return;
        Vector3 at = Knife.Ins.transform.position;
        float top = float.MinValue;
        foreach (Bounds table in tables)
            if (table.max.z > at.z - Behind && table.min.z < at.z + Before) top = MathF.Max(top, table.max.y);
        var body = Knife.Ins.GetComponent<Body>();
        // Past the last table nothing is left to reach, so it falls.
        float most = top == float.MinValue ? -Fall : MathF.Sqrt(2 * -Physics.gravity.y * MathF.Max(0, top + Highest - at.y));
        if (body.velocity.y > most) body.velocity = new Vector3(body.velocity.x, most, body.velocity.z);
    }
}
