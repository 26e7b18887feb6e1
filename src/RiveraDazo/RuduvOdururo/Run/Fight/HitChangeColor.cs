/*
 * Swaps the material of the listed objects for a few frames. ChangeBool starts a flash, Update
 * carries it on, and changeColor2 paints whichever look colorId names.
 */
namespace RuduvOdururoEnter;

/// <summary>Lets somebody flash for a moment when he is hit.</summary>
public class HitChangeColor : Component
{
    public List<GameObject> obj = new();

    /// <summary>As he is, and hit.</summary>
    public List<Material> materialList = new();
    public bool change;
    int colorId;

    /// <summary>Frames.</summary>
    public int time1 = 3;
    int time2;
    int index;

    public override void OnEnable() => (colorId, index) = (0, obj.Count);

    public void ChangeBool()
    {
        // A hit during a flash does not lengthen it.
        if (change) return;
        colorId = 0;
        changeColor2();
        time2 = 0;
        change = true;
    }

    public override void Update()
    {
        if (change) ChangeColor();
    }

    public void ChangeColor()
    {
        colorId = 1;
        changeColor2();
        // With time1 at 3, two updates leave the hit look standing and the third paints the usual
        // one again.
        if (++time2 < time1) return;
        colorId = 0;
        changeColor2();
        time2 = 0;
        change = false;
    }

    public void changeColor2()
    {
        // With a single material there is no hit look, and nothing changes.
        if (colorId >= materialList.Count) return;
        for (int i = 0; i < index; i++) obj[i].GetComponent<Renderer>().sharedMaterial = materialList[colorId];
    }
}
