namespace RuduvOdururoEnter;

/// <summary>A level on the strip: an ordinary one or a boss, ahead, passed or here.</summary>
public class PointShow : Component
{
    public int _index;
    public GameObject show_normal, normal, show_boss, boss, notBoss, passBoss, current;
}
