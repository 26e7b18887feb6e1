/*
 * Each frame this draws nearby fish and bubbles towards its own object and adds up what arrives.
 * DetectCircle fills fishList and bubList, Update moves or consumes what they hold and then calls
 * DetectCircle again for the next frame. The first search runs in Awake, so that the first Update
 * does not find empty lists and end the effect at once. When both lists are empty, the total goes
 * out in a message.
 */
using RiveraDazo.ZadeDud.Utilities;

namespace RiveraDazo.ZadeDud;

/// <summary>Pulls all that swims nearby into the player. Kept: whatever its number is.</summary>
public class BubbleMagnet : BaseItem
{
    const float Radius = 5, Reached = 1, Quickness = 8, Shrunk = 0.25f;

    /// <summary>So many bubbles of one frame count as one.</summary>
    const int Bubbles = 10;

    [NotStored] public List<Transform> fishList = new(), bubList = new();
    [NotStored] public int fishCount, bubCount, totalNum;

    public override void Awake()
    {
        DetectCircle();
        base.Awake();
    }

    public void DetectCircle()
    {
        // The fish of the last search are remembered before the list is cleared, so that only
        // newcomers start to shrink and a running tween is not begun again each frame.
        Transform[] known = [.. fishList];
        fishList.Clear();
        bubList.Clear();
        Probe2D around = Probe2D.Circle(transform.position, Radius);
        foreach (Collider2D one in Physics2D.Overlap(around, LayerUtils.GetFD_Bubble_FishMask()))
        {
            bool isFish = one.TryGetComponent(out BaseFish fish);
            // The player's fish is passed over, or it would be pulled in and killed like the
            // others.
            if (isFish && fish.FishType == FishType.Player) continue;
            fishList.Add(one.transform);
            if (!known.Contains(one.transform)) one.transform.TweenScale(Shrunk, 1);
            if (isFish) fish.SetDisplayLayer(true);
        }
        foreach (Collider2D one in Physics2D.Overlap(around, LayerUtils.GetFD_Bubble_BubbleMask()))
        {
            bubList.Add(one.transform);
            one.enabled = one.body.simulated = true;
        }
    }

    public override void Update()
    {
        if (itemEffectDone) return;
        (fishCount, bubCount) = (fishList.Count, bubList.Count);
        if (fishCount == 0 && bubCount == 0)
        {
            SendEndItem();
            return;
        }
        foreach (Transform one in fishList)
            if (!IsHere(one)) MoveToSelf(one);
            else if (one.TryGetComponent(out BaseFish fish))
            {
                totalNum += fish.GetCurrentFight();
                fish.Die();
            }
        // Counted anew each frame with no remainder kept: 25 bubbles that arrive together add 2,
        // and 9 add nothing.
        int reached = 0;
        foreach (Transform one in bubList)
            if (!IsHere(one)) MoveToSelf(one);
            else
            {
                one.gameObject.SetActive(false);
                if (++reached % Bubbles == 0) totalNum++;
            }
        // Must follow both loops, because it clears and refills the lists they walk through.
        DetectCircle();
    }

    bool IsHere(Transform one) => Vector2.Distance(one.position, transform.position) < Reached;

    public void MoveToSelf(Transform trans) => trans.position = Vector3.Slerp(trans.position, transform.position, Clock.fixedDeltaTime * Quickness);

    public override void SendEndItem()
    {
        // Sets itemEffectDone, so that Update stops and the message goes out once.
        base.SendEndItem();
        Managers.messages.SendMessage(MessageCenter.BubbleMessageType.ItemDone, new ItemMsgPackage(totalNum, ItemType.Magnet));
    }
}
