/*
 * Readies a rail once the base class has set up the child: it is filled, reset and then given its
 * place on the road.
 */
namespace StackLadderEnter;

/// <summary>With rails among its children.</summary>
public class StackRollerItem : ItemProxy
{
    public override void SetChild(int i)
    {
        base.SetChild(i);
        TrackProxy rail = childList[i].GetComponent<TrackProxy>();
        if (rail == null) return;
        rail.Init();
        rail.Reset();
        // The item's start as a distance plus the child's offset: 0.5 of 200 and an offset of 3
        // give 103.
        rail.SetTotalProgress(roadList, startProgress * totalLength + childList[i].localPosition.magnitude);
    }
}
