using System.Globalization;

namespace GoodMiner;

/// <summary>The pointer of the lucky wheel; its animation says where it stands.</summary>
public class PointerRotateMono : Component
{
    /// <summary>(The name is fixed.)</summary>
    public Label multioleText;

    readonly int[] multipleArray = [2, 5, 10, 5, 2];
    readonly int baseMoney = 120;
    int multiple = 2;

    public void RefreshTextHandler(int index)
    {
        multiple = multipleArray[index % multipleArray.Length];
        multioleText.text = (multiple * baseMoney).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>(The name is fixed.)</summary>
    public int GeCurrentMultiple() => multiple;
}
