namespace vuskdazudevuvcn;

/// <summary>One kind of block on the panel: how often it comes, and how it moves. Its object is named by its shape's number.</summary>
public class createCube : Component
{
    public static readonly string[] moveTypeName = ["自由", "竖直", "水平"];
    static readonly string[] plainNames = ["free", "up, down", "sideways"];

    public int cubeType;

    /// <summary>How often it comes, beside the others; 0 is never.</summary>
    public int randomWeightBase;

    /// <summary>How its blocks move, as in <see cref="CubeData"/>.</summary>
    public int TuoType;

    /// <summary>Its part of the present draw.</summary>
    public int randomWeightMinNum, randomWeightMaxNum;
    public GameObject cubeObj;

    /// <summary>Tiles that it covers.</summary>
    public int needDikuaiNum;

    public override void Start()
    {
        randomWeightBase = 0;
        cubeType = int.Parse(name);
        CubeInfo.instance.CubeTypeList[cubeType] = this;
        transform.Find("cubeNumInput").GetComponent<InputField>().onValueChanged.AddListener(ChangeNum);
        transform.Find("changeCubeTuo").GetComponent<Button>().onClick.AddListener(ChangeMoveType);
    }

    public void ChangeMoveType()
    {
        TuoType = (TuoType + 1) % moveTypeName.Length;
        transform.Find("changeCubeTuo/Text").GetComponent<Label>().text = moveTypeName[TuoType];
        transform.Find("changeCubeTuo/plain").GetComponent<Label>().text = plainNames[TuoType];
    }

    // A draw cannot go below nothing.
    public void ChangeNum(string text) => randomWeightBase = int.TryParse(text, out int weight) ? Math.Max(0, weight) : 1;
}
