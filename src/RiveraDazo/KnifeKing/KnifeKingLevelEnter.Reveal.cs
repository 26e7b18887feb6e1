/*
 * Keeps the scenery of a level down to what is near the knife. InitHide sorts it once by depth and
 * switches off all but the nearest three; each Click event then calls ClickJump, which moves two
 * indices from the end of orderList towards 0. InitHide must run after levelParent has become the
 * level's copy.
 */
namespace KnifeKing;

// Only what lies near the knife is there. Ground always is.
public partial class KnifeKingLevelEnter
{
    /// <summary>What appears and goes, the farthest first.</summary>
    readonly List<GameObject> orderList = new();

    /// <summary>So many are there at the start.</summary>
    const int showCount = 3;

    /// <summary>The next to appear, and the next to go.</summary>
    int currentShowCount, currentHideCount;

    public void InitHide()
    {
        var byDepth = new Dictionary<int, GameObject>();
        foreach (Transform child in levelParent)
        {
            bool isGround = child.TryGetComponent(out ColliderThing thing) && thing.thingType == ThingType.Ground;
            if (isGround || child.TryGetComponent(out Floor _) || child.name.StartsWith("start", StringComparison.Ordinal) || child.name.StartsWith("prop0", StringComparison.Ordinal)) continue;
            // The cast drops the fraction, so things at 12.2 and 12.9 share key 12: the first is
            // listed, the other stays as it is.
            byDepth.TryAdd((int)child.position.z, child.gameObject);
        }
        orderList.AddRange(byDepth.OrderByDescending(c => c.Key).Select(c => c.Value));
        currentHideCount = orderList.Count - 1;
        // With 10 things, 6 is the next to appear and 7 to 9 stay visible. With three or fewer
        // this is negative, and the loop in ClickJump never runs.
        currentShowCount = currentHideCount - showCount;
        for (int i = 0; i <= currentShowCount; i++) orderList[i].SetActive(false);
    }

    public void ClickJump()
    {
        float knife = Knife.Ins.transform.position.z;
        for (int i = 0; i < showCount && currentShowCount >= 0; i++)
        {
            GameObject next = orderList[currentShowCount], last = orderList[currentHideCount];
            if (next.transform.position.z - knife < 20)
            {
                next.SetActive(true);
                currentShowCount--;
            }
            if (last == null) currentHideCount--;
            else if (knife - last.transform.position.z > 10)
            {
                Destroy(last);
                currentHideCount--;
            }
        }
    }
}
