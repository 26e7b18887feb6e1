/*
 * Switches the cover's object along with the flag; without an image only the flag changes.
 */
namespace YebMultiMaze;

/// <summary>A button's grey cover.</summary>
public class NbGray : Component
{
    public Image grayImg;
    public bool isGray;

    public void SetBtnGray(bool gray)
    {
        isGray = gray;
        if (grayImg != null) grayImg.gameObject.SetActive(gray);
    }
}
