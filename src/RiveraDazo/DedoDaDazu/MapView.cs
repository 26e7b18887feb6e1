namespace DedoDaDazu;

/// <summary>Where the camera of the level stands on this map. For the duel it comes nearer.</summary>
public class MapView : Component
{
    const float ApproachSeconds = 0.7f;

    /// <summary>Metres that stay in sight behind each of the two who fight, where the loser falls.</summary>
    const float Room = 1.7f;

    public Vector3 place;

    /// <summary>Half the height of the picture, in metres.</summary>
    public float size;

    /// <summary>Of its upper edge, so that it goes on above the picture.</summary>
    public Color sky;

    static Camera camera => GameManager.Instance.mainCamera;

    public override void Awake()
    {
        camera.backgroundColor = sky;
        ShowBoard();
    }

    public void ShowBoard()
    {
        Tweens.Stop(camera);
        (camera.transform.localPosition, camera.orthographicSize) = (place, size);
    }

    public void ShowDuel(Vector3 hero, Vector3 enemy)
    {
        float near = Math.Min(size, (Math.Abs(enemy.x - hero.x) / 2 + Room) / camera.aspect), share = 0;
        float free = size - near;
        Vector3 way = (hero + enemy) / 2 + Vector3.up * 0.6f - place;
        // Left and right the land ends where the picture of the board does.
        way = new Vector3(Math.Clamp(way.x, -free * camera.aspect, free * camera.aspect), way.y, 0);
        Tweens.To(() => share, v =>
        {
            share = v;
            camera.transform.localPosition = place + way * v;
            camera.orthographicSize = size - free * v;
        }, 1, ApproachSeconds).Ease(Ease.QuadInOut).TiedTo(camera);
    }
}
