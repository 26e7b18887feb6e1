namespace NumberDuelEnter;

/// <summary>For whoever lays out a ground by hand: puts its blocks on whole metres and turns them at random.</summary>
public class GroundRank : Component
{
    public void Rank()
    {
        foreach (Transform block in GetComponentsInChildren<Transform>(true).Where(part => part.tag == "block"))
        {
            Vector3 at = block.localPosition;
            block.localPosition = new Vector3(Maths.RoundToInt(at.x), at.y, Maths.RoundToInt(at.z));
            block.Rotate(0, Chance.Range(0, 4) * 90, 0);
        }
    }
}
