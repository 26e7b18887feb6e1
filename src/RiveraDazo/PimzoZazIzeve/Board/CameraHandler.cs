using System.Collections;

namespace ZAZIzeves.Scripts;

/// <summary>Fits the board into its frame on the screen, glides there before play begins, and shakes when something blows up.</summary>
public class CameraHandler : Component
{
    /// <summary>Seconds: at first, and to a board that the player knows.</summary>
    internal const float FirstGlide = 3, NextGlide = 1;

    internal float glideTime = FirstGlide;

    public LevelHandle.Field field;

    /// <summary>The frame, on a canvas before this camera.</summary>
    public Rectangle rect;
    public Transform pivot;

    /// <summary>Where the camera stands while one plays.</summary>
    public Vector3 savepos;
    public bool shake;

    /// <summary>It has not begun to glide.</summary>
    bool isParked;

    public override void Start()
    {
        transform.position = new Vector3(-1000, transform.position.y, -10);
        isParked = true;
        StartTask(Fit());
    }

    /// <summary>A break ends tasks.</summary>
    public override void OnEnable()
    {
        if (isParked) StartTask(Fit());
    }

    IEnumerator Fit()
    {
        var camera = GetComponent<Camera>();
        // The canvas follows the camera in the next frame.
        do yield return null;
        while (field.worldRect == default);
        Rect board = field.worldRect, frame = GetWorldRect(rect, rect.lossyScale);
        // The frame grows with the picture, away from the picture's middle.
        float factor = MathF.Max(board.width / frame.width, board.height / frame.height);
        // At once: the board is out of sight.
        camera.orthographicSize *= factor;
        Vector2 middle = transform.position, framed = middle + (frame.center - middle) * factor, way = framed - field.GetCenter();
        isParked = false;
        // It comes from far away: most of that has passed before the board is in sight.
        transform.TweenPosition(transform.position - new Vector3(way.x, way.y, 0), glideTime).Ease(Ease.ExpoOut).OnEnd(BeginGame);
    }

    public void BeginGame()
    {
        savepos = transform.position;
        LevelManager.Instance.GameState = GameState.PrepareTutorial;
    }

    /// <summary>From the lower left corner, as large as the rectangle times the scale.</summary>
    public Rect GetWorldRect(Rectangle rt, Vector2 scale)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rt.GetWorldCorners(corners);
        Vector2 size = rt.rect.size;
        return new Rect(corners[0].x, corners[0].y, size.x * scale.x, size.y * scale.y);
    }

    public void Shake()
    {
        if (shake) return;
        shake = true;
        transform.ShakePosition(Vector3.one, 0.2f, 10, 180).OnEnd(() =>
        {
            transform.position = savepos;
            shake = false;
        });
    }

    /// <summary>Harder, whatever shakes already.</summary>
    public void ShakeHard() => transform.ShakePosition(Vector3.one, 0.2f, 25, 180).OnEnd(() => transform.position = savepos);
}
