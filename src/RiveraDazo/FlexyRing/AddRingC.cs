/*
 * Readies a freshly copied level for play: the band under each holder gets its layer, its Ring and
 * an AddPedestal, which generates from the two templates.
 */
namespace FlexyRing;

/// <summary>Makes the bands of a level playable.</summary>
public class AddRingC : Component
{
    public GameObject needInsDragBox, needInsPedestal;

    public void StartInitRing()
    {
        foreach (Transform holder in transform)
        {
            GameObject ring = holder.GetChild(0).gameObject;
            ring.layer = Layers.Rings;
            ring.AddComponent<Ring>();
            ring.AddComponent<AddPedestal>().generateBox(needInsDragBox, needInsPedestal);
        }
        Log.Info("成功为" + transform.childCount + "个皮绳创建了碰撞体和底座");
    }
}
