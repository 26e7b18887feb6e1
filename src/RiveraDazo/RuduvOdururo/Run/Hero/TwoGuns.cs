namespace RuduvOdururoEnter;

/// <summary>Both arms point along the line while the hero aims.</summary>
public class TwoGuns : Component
{
    public BoneAim left, right;
    public Transform target;

    public override void Update() => left.target = right.target = Player._instance.isShoot ? target : null;
}
