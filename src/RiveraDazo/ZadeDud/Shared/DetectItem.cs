/*
 * Turns the touch of a pickup into a message that carries its number, kind and place. The
 * collider's tag decides between magnet and number, and other tags are ignored. Init must have set
 * isPlayer, or touches are dropped.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Tells of the pickups that the player touches, in the games of the sea and of the ropes. Only his template has one.</summary>
public class DetectItem : Component
{
    const string Magnet = "Bullet", Number = "Skill";

    [NotStored] public bool isPlayer;
    BoxCollider2D _col;

    public void Init(Vector2 size, bool isPlayer)
    {
        _col = GetComponent<BoxCollider2D>();
        _col.size = size;
        this.isPlayer = isPlayer;
        gameObject.SetActive(true);
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isPlayer) return;
        Vector3 place = other.transform.position;
        if (other.tag == Magnet)
        {
            // Hidden at once, so that the same pickup cannot be touched again; its component still
            // travels in the message.
            other.gameObject.SetActive(false);
            Managers.messages.SendMessage(MessageCenter.BubbleMessageType.DetectItem, new ItemStartMsgPackage(0, ItemType.Magnet, place, other.GetComponent<BaseItem>()));
        }
        else if (other.tag == Number)
        {
            other.gameObject.SetActive(false);
            BubbleAddItem item = other.GetComponent<BubbleAddItem>();
            item.GetData(out int count, out AddItemType type);
            var told = new ItemStartMsgPackage(count, ItemType.Add, type, place, item);
            // Both games get the same package, but each has its own message type, so the current
            // game decides which is sent.
            if (Managers.levels.GameType == ZadeDudGameType.Bubble) Managers.messages.SendMessage(MessageCenter.BubbleMessageType.DetectItem, told);
            else Managers.messages.SendMessage(MessageCenter.PRMessageType.DetectItem, told);
        }
    }
}
