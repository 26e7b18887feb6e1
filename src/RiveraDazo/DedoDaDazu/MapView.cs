namespace DedoDaDazu;

/// <summary>Where the camera of the level stands on this map. For the duel it comes nearer.</summary>
public class MapView : Component
{
    const float ApproachSeconds = 0.7f;

    /// <summary>Metres that stay in sight behind each of the two who fight, where the loser falls.</summary>
    const float Room = 1.4f;

    public Vector3 place;

    /// <summary>Half the height of the picture, in metres.</summary>
    public float size;

    static Camera camera => GameManager.Instance.mainCamera;

    public override void Awake() => ShowBoard();

    public void ShowBoard()
    {
        Tweens.Stop(camera);
        (camera.transform.localPosition, camera.orthographicSize) = (place, size);
    }

    public void ShowDuel(Vector3 hero, Vector3 enemy)
    {
        float near = Math.Min(size, (Math.Abs(enemy.x - hero.x) / 2 + Room) / camera.aspect), share = 0;
        // The land ends where the picture of the board does.
        float free = size - near;
        Vector3 way = (hero + enemy) / 2 + Vector3.up * 0.6f - place;
        way = new Vector3(Math.Clamp(way.x, -free * camera.aspect, free * camera.aspect), Math.Clamp(way.y, -free, free), 0);
        Tweens.To(() => share, v =>
        {
            share = v;
            camera.transform.localPosition = place + way * v;
            camera.orthographicSize = size - free * v;
        }, 1, ApproachSeconds).Ease(Ease.QuadInOut).TiedTo(camera);
    }
}
