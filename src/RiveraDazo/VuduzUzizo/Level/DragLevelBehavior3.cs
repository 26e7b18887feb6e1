namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One thing at its target changes the picture of the whole room.</summary>
public class DragLevelBehavior3 : LevelBehavior
{
    public TargetController targetController;
    public GameObject On, Off;
    public SpriteRenderer Room;

    public override void Start()
    {
        base.Start();
        targetController.OnTargetBack = Change;
    }

    void Change()
    {
        targetController.enabled = false;
        ResMgr.Instance.LoadAsync<Texture>("Texture/On_Room", picture =>
        {
            // It may come after the level has gone.
            if (Room == null) return;
            if (picture != null) Room.sprite = new Sprite(picture, Room.sprite.rect, new Vector2(0.5f, 0.5f), Room.sprite.pixelsPerUnit);
            On.SetActive(true);
            Off.SetActive(false);
            Solve();
        });
    }
}
