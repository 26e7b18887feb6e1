namespace GoodMiner;

/// <summary>Makes ores with the objects that show them. Each lies turned by chance.</summary>
public static class OreObjectFactory
{
    static GameCanvas canvas => GameManager.Instance.gameCanvas;

    /// <summary>From a record of a level file, on the field.</summary>
    public static OreCtrl Create(OreDataBase record) => Show(new OreCtrl { data = new OreData(record) }, canvas.OrePool);

    /// <summary>Of a kind, and not on the field yet.</summary>
    public static OreCtrl Create(int type) => Show(new OreCtrl { data = Kind(type) }, canvas.tempPoolRoot);

    /// <param name="isEditor">Only the data is wanted.</param>
    public static OreCtrl Create(int type, bool isEditor)
    {
        var ore = new OreCtrl { data = Kind(type) };
        return isEditor ? ore : Show(ore, canvas.OrePool);
    }

    /// <param name="lane">From 0 to 7.</param>
    /// <param name="hasDiamond">It makes off with one.</param>
    public static Squirrel CreateSquirrel(int lane, bool hasDiamond)
    {
        var squirrel = new Squirrel { data = Kind(hasDiamond ? Squirrel.WithDiamond : Squirrel.Plain), Location = lane };
        Link(squirrel, canvas.OrePool);
        squirrel.Graphic = squirrel.view.GetComponentInChildren<BoneFigure>();
        squirrel.Init();
        return squirrel;
    }

    static OreData Kind(int type) => GI.Data.OreConfig.OreDatas[type - 1].Clone();

    static OreCtrl Show(OreCtrl ore, Transform parent)
    {
        Link(ore, parent);
        ore.view.transform.localEulerAngles = new Vector3(0, 0, Chance.Range(0, 360));
        return ore;
    }

    static void Link(OreCtrl ore, Transform parent)
    {
        ore.view = Copy(PrefabConfig.OreObjects[ore.data.Type - 1], parent).AddComponent<OreView>();
        ore.view.oreCtrl = ore;
    }
}
