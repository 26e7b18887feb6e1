namespace vuskdazudevuvcn;

/// <summary>Puts a small board with exits on the bench, so that there is something to generate at once.</summary>
[ClassOrder(10)]
public class FirstBoard : Component
{
    public ButtonListener bench;

    /// <summary>Row, column and side of each exit's tile.</summary>
    public List<Vector3> exits = new();

    /// <summary>How often each kind of block comes.</summary>
    public List<int> weights = new();

    /// <summary>What an exit gets when it is clicked for ice.</summary>
    public int ice = 3;

    public override void Start()
    {
        bench.CreatMap();
        foreach (Vector3 exit in exits) CubeInfo.instance.mapDiKuai[(int)exit.x, (int)exit.y].ClickWall((int)exit.z);
        bench.iceTet.text = ice.ToString();
        for (int type = 0; type < weights.Count; type++)
            CubeInfo.instance.CubeTypeList[type].transform.Find("cubeNumInput").GetComponent<InputField>().text = weights[type].ToString();
    }
}
