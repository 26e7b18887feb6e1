/*
 * Shows the sale price and its caption; the sale itself is done by DragManager, which also sets
 * the price at the start of a drag.
 */
namespace ZoraVurEzororu;

/// <summary>Buys barracks back.</summary>
public class TrashCan : Component
{
    /// <summary>The price, and the word below it.</summary>
    public Label salePrice, saleText;

    public override void Start()
    {
        Adapt(GandryToolKit.Instance.CurrentDeviceDpi);
        saleText.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.Sale);
    }

    public void Adapt(int dpiType)
    {
        // Other kinds of screens keep the position they were given.
        if (dpiType == (int)GandryToolKit.DeviceDPIType.iPad) transform.localPosition = new Vector3(-0.496f, -0.2325f, 0);
    }

    public void UpdateSalePriceText(int price) => salePrice.text = price.ToString();
}
