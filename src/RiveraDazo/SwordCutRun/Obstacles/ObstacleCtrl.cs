/*
 * Turns a touch of the sword into a call of Hits.Hurt, then sets the group's flag, which silences
 * its other obstacles.
 */
namespace SwordCutRun;

/// <summary>Makes the sword shorter. Of a group only the first touch counts.</summary>
public class ObstacleCtrl : Component
{
    public float reduceLength = 10, reduceScore = 10;

    ObstacleParentCtrl m_obstacleParentCtrl;

    public override void Awake()
    {
        // The group sits two levels up; without one the field stays null, and every new touch of
        // the sword hurts.
        Transform holder = transform.parent;
        if (holder != null && holder.parent != null) m_obstacleParentCtrl = holder.parent.GetComponent<ObstacleParentCtrl>();
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (m_obstacleParentCtrl != null && m_obstacleParentCtrl.IsTrigger || !Hits.IsSword(other)) return;
        Hits.Hurt(reduceLength, reduceScore);
        if (m_obstacleParentCtrl != null) m_obstacleParentCtrl.SetIsTrigger(true);
    }
}
