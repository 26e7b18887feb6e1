namespace DedoDaDazu;

/// <summary>Where the camera of the level stands on this map, and how much it sees.</summary>
public class MapView : Component
{
    public Vector3 place;

    /// <summary>Half the height of the picture, in metres.</summary>
    public float size;

    public override void Awake()
    {
        Camera camera = GameManager.Instance.mainCamera;
        (camera.transform.localPosition, camera.orthographicSize) = (place, size);
    }
}
