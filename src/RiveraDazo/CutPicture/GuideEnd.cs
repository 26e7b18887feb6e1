namespace CutPicture;

/// <summary>The hand that shows a cut is gone with the first touch, before anything else hears of that: it may be the cut already.</summary>
[ClassOrder(-950)]
public class GuideEnd : Component
{
    public override void Update()
    {
        if (Input.GetMouseButtonDown(0)) gameObject.SetActive(false);
    }
}
