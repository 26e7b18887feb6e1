namespace vuskVuduzUzizo.Scripts;

/// <summary>An end for lines. It only tells what the pointer does on it; the puzzle draws.</summary>
public class ConnectBehavior : Component
{
    /// <summary>What an end, or a line, knows of its partner.</summary>
    public class ConnectInfo
    {
        public bool aorb;

        /// <summary>Where lines end.</summary>
        public Vector3 position;

        /// <summary>1 on side A, 2 on side B.</summary>
        public int type;
        public int index;

        /// <summary>The pair that the line of this record should join: its number on side B, and on side A.</summary>
        public int initIndex, initTargetIndex;
        public int targetIndex;
        public GameObject target, owner;
        public LineRenderer line;

        /// <summary>Shows while the line is right.</summary>
        public GameObject frame;

        public void Clear()
        {
            (target, line, targetIndex) = (null, null, -1);
            if (frame != null) frame.SetActive(false);
        }
    }

    /// <summary>On side A.</summary>
    public bool aOrb;
    public int index;
    [NotStored] public ConnectInfo info;

    public override void Awake() => info = new ConnectInfo
    {
        position = transform.Find("connetPos").position, owner = gameObject, frame = transform.GetChild(0).gameObject,
        index = index, aorb = aOrb, type = aOrb ? 1 : 2,
    };

    public override void OnBeginDrag(PointerEvent e) => EventManager.Instance.TriggerEvent(EventDefine.STARTCONNECT, info);
    public override void OnDrag(PointerEvent e) => EventManager.Instance.TriggerEvent(EventDefine.ONCONNECT, (Vector3)e.position);
    public override void OnEndDrag(PointerEvent e) => EventManager.Instance.TriggerEvent(EventDefine.ENDCONNECT);
    public override void OnMouseOver() => EventManager.Instance.TriggerEvent(EventDefine.OVERCONNECT, info);
}
