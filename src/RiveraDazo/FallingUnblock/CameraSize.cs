/*
 * Sets the camera's place and size from the board and the picture's height over its width. `SetUp`
 * runs at the start and again with each `OnEventStart`, and ends in `WindowChangeStart`, which
 * works out the size alone. Both places are counted from those noted in `Start`, so repeated calls
 * do not add up.
 */
namespace FallingUnblock;

/// <summary>Fits the view to the board and to the picture's proportions.</summary>
public class CameraSize : Component, ISetUpWhenPlay, IWindowChangeAction
{
    public Camera cameraObj;
    public GameObject backGround;

    /// <summary>Half the width of what an upright picture shows.</summary>
    public float sizeCamera = 4.4f;
    public float aspect;
    public Vector3 originPosition, originBGPosition;
    public float sizeCameraInBoard10x12;

    public override void Start()
    {
        (originPosition, originBGPosition) = (transform.position, backGround.transform.position);
        GameController.instance.AddSetUpWhenPlay(this);
        MultipleWindow.instance.AddWindowChange(this);
        SetUp();
    }

    public void SetUp()
    {
        bool isWide = !GameController.isBoard8x8;
        sizeCameraInBoard10x12 = isWide ? 2 : 0;
        cameraObj.transform.position = originPosition + (isWide ? new Vector3(1, 0.7f, 0) : Vector3.zero);
        backGround.transform.position = originBGPosition + (isWide ? new Vector3(0.3f, 0, 0) : Vector3.zero);
        WindowChangeStart();
    }

    public void WindowChangeStart()
    {
        aspect = MathF.Round((float)Screen.height / Screen.width, 2);
        // The orthographic size is half the height, hence half the width times `aspect`. At 1.78
        // that is 4.4 * 1.78, about 7.8; a square picture gets (4.4 + 3.5) * 1 = 7.9.
        float size = sizeCamera + (aspect <= 1.1f ? aspect + 0.5f + 2 : aspect <= 1.5f ? aspect + 0.5f - 1 : 0);
        cameraObj.orthographicSize = size * aspect + sizeCameraInBoard10x12;
    }

    public void WindowChangeUpdate() { }
}
