/*
 * Builds, places and removes the arms that the rest of Crosshair animates. CreateImgs fills the
 * shared images list, which Update then moves and fades through SetPosOfAllImages and
 * SetAlphaColor. CreateImgs only appends, so call DestroyImgs before building again, for example
 * after changing the sprite or the count.
 */
namespace Ostrel.UI;

public partial class Crosshair
{
    public void CreateImgs()
    {
        if (m_CrosshairSprite == null) return;
        for (int i = 0; i < m_CrosshairCount; i++)
        {
            var arm = new GameObject("Crosshair:" + i, typeof(Image)).GetComponent<Image>();
            arm.transform.SetParent(transform, false);
            arm.sprite = m_CrosshairSprite;
            arm.raycastTarget = false;
            images.Add(arm);
            arm.transform.localPosition = Vector3.zero;
            SetPivot(arm.gameObject, i, isPistol);
            arm.transform.localScale = Vector3.one;
            SetPosOfImg(arm.gameObject, i);
            arm.SetNativeSize();
        }
        if (middleImage == null) return;
        middleImage.SetNativeSize();
        middleImage.gameObject.SetActive(true);
    }

    public void DestroyImgs()
    {
        foreach (Image arm in images)
            if (arm != null) Destroy(arm.gameObject);
        images.Clear();
        if (middleImage != null) middleImage.gameObject.SetActive(false);
    }

    /// <summary>
    /// For a pistol the pivot is the arm's inner end: the left edge for arm 0, which is turned a
    /// further quarter, and the bottom edge for the others.
    /// </summary>
    public void SetPivot(GameObject arm, int index, bool pistol) =>
        ((Rectangle)arm.transform).pivot = !pistol ? pivot : index == 0 ? new Vector2(0, 0.5f) : new Vector2(0.5f, 0);

    /// <summary>Turns an arm to its place on the circle, and puts it at the present spread.</summary>
    public void SetPosOfImg(GameObject arm, int index)
    {
        // Whole degrees, as the count may not divide the circle.
        int angle = index * 360 / Math.Max(1, m_CrosshairCount) + 90;
        // Four arms get 90, 180, 270 and 360 degrees, which is left, down, right and up. The
        // pistol's extra quarter turns only the picture of arm 0, since its place below uses the
        // plain turn.
        Rotation turn = Rotation.AngleAxis(angle, Vector3.forward);
        arm.transform.localRotation = isPistol && index == 0 ? turn * Rotation.Euler(0, 0, 90) : turn;
        // With a start space of 5, a spread of 0.5 and 18 pixels a degree, this is 5 + 9 = 14,
        // plus what shots added.
        float distance = m_AdditionalFireSpace + crosshairStartSpace + m_NowSpead * immutedSpaceMultiplier;
        arm.transform.position = transform.position + transform.TransformDirection(turn * Vector3.up) * distance;
    }

    public void SetPosOfAllImages()
    {
        // The count can change after the arms were built, so the shorter of the two limits the
        // loop.
        for (int i = 0; i < Math.Min(m_CrosshairCount, images.Count); i++) SetPosOfImg(images[i].gameObject, i);
    }

    public void SetAlphaColor(float alpha)
    {
        foreach (Image arm in images) arm.color = arm.color with { a = alpha };
        if (middleImage != null) middleImage.color = middleImage.color with { a = alpha };
    }
}
