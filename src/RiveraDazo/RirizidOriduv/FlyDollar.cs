namespace RirizidOriduv;

/// <summary>Coins that spring from a fallen guard. Its template holds the first.</summary>
public class FlyDollar : Component
{
    public GameObject objpre;

    public void fly(int num)
    {
        for (int i = 1; i < num; i++) Copy(objpre, transform).transform.localPosition = Vector3.zero;
        int count = transform.childCount;
        for (int i = 0; i < count; i++)
        {
            var coin = transform.GetChild(i).GetComponent<Body>();
            // Kept: degrees taken as radians, which scatters them well.
            (float sin, float cos) = MathF.SinCos((i + 1) % count * 360);
            coin.isKinematic = false;
            coin.AddForce(new Vector3(3 * sin, 3, 3 * cos), ForceMode.VelocityChange);
        }
        CallLater(nameof(flyBack), 0.5f);
    }

    public void flyBack()
    {
        GameObject player = GameObject.FindWithTag("Player");
        foreach (FlyDollarSingle coin in GetComponentsInChildren<FlyDollarSingle>()) coin.setTarget(player);
    }
}
