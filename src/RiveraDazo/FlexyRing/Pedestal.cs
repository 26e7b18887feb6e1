namespace FlexyRing;

/// <summary>A pin that holds one end of a ring. A touch lets this end go.</summary>
public class Pedestal : Component
{
    public Ring ring;
    public bool isHead;

    /// <summary>A touch has found the ring's way free.</summary>
    public bool isComplete;

    /// <summary>The pin itself, and where it stands at rest.</summary>
    public Transform headPillar;
    public Vector3 oldPotion;

    /// <summary>By so much it bobs up and down.</summary>
    public float targetPotion = 0.04f;

    /// <summary>Pins of lower rings at the same place, hidden until this one's ring is gone.</summary>
    public readonly List<GameObject> colliders = new();

    /// <summary>The other ring's end, while two pins at one place are compared.</summary>
    public Transform otherDrag;

    /// <summary>Takes the colour of the ring.</summary>
    public MeshRenderer cap;

    /// <summary>Takes the touches while its ring is locked.</summary>
    public GameObject refusal;

    E_HeadOrEnd side => isHead ? E_HeadOrEnd.Head : E_HeadOrEnd.End;

    public bool takesTaps { get => GetComponent<CapsuleCollider>().enabled; set => GetComponent<CapsuleCollider>().enabled = value; }

    public override void Start()
    {
        headPillar = transform.GetChild(0);
        oldPotion = headPillar.localPosition;
        Bob();
    }

    public override void OnMouseDown()
    {
        ring.ClickGuideAnimationHide();
        Log.Info(isHead ? "点击了头底座" : "点击了尾底座");
        ring.EndContraction();
        if (!ring.LetGo(side)) return;
        FlexyRingEnter.Instance.moves++;
        Dip();
    }

    /// <summary>A touch on it while its ring is locked: it shakes its head, and who holds it down quivers.</summary>
    public void Refuse()
    {
        headPillar.localEulerAngles = Vector3.zero;
        headPillar.PunchRotation(new Vector3(0, 40, 0), 0.5f);
        ring.ShowWhoLocks();
    }

    void Bob()
    {
        Tweens.Stop(headPillar);
        headPillar.localPosition = oldPotion;
        headPillar.TweenLocalPositionAxis(1, oldPotion.y + targetPotion, Chance.Range(0.3f, 0.5f)).Loop(-1, backAndForth: true);
    }

    void Dip()
    {
        const float Down = -0.326f, Seconds = 0.1f;
        Tweens.Stop(headPillar);
        Tweens.Sequence()
            .Append(headPillar.TweenLocalPositionAxis(1, Down, Seconds).Ease(Ease.ExpoOut))
            .Append(headPillar.TweenLocalPositionAxis(1, oldPotion.y, Seconds)).TiedTo(headPillar);
    }

    /// <summary>It takes touches again, once its end is back: from where that is stuck it would creep through what stopped it.</summary>
    public void Free()
    {
        refusal.SetActive(false);
        if (ring.Box(side).GetComponent<DragBox>().isDrag) return;
        takesTaps = true;
        Bob();
    }

    /// <summary>It takes no touches, and stands still.</summary>
    public void Lock()
    {
        takesTaps = false;
        refusal.SetActive(true);
        Tweens.Stop(headPillar);
        headPillar.TweenLocalPositionAxis(1, oldPotion.y, 0.1f);
    }

    public void Tint(Color color) => cap.materials[1].color = color;

    /// <summary>Its ring is gone.</summary>
    public void Vanish()
    {
        foreach (MeshRenderer part in GetComponentsInChildren<MeshRenderer>()) part.enabled = false;
        refusal.SetActive(false);
        enabled = false;
    }

    public override void OnTriggerEnter(Collider other)
    {
        const float SamePlace = 0.05f;
        foreach (Collider near in Physics.Overlap(Probe.Sphere(transform.position, SamePlace), 1 << Layers.Pedestals))
        {
            var pin = near.GetComponent<Pedestal>();
            // Their touch is wider than they are.
            if (pin == null || pin == this || Vector3.Distance(pin.transform.position, transform.position) > SamePlace) continue;
            otherDrag = pin.ring.Box(side);
            if (otherDrag.position.y >= ring.Box(side).position.y) continue;
            if (!colliders.Contains(pin.gameObject)) colliders.Add(pin.gameObject);
            pin.gameObject.SetActive(false);
        }
    }

    /// <summary>The pins below this one come to light.</summary>
    public void ShowPedestal()
    {
        if (colliders.Count == 0) return;
        takesTaps = false;
        foreach (GameObject pin in colliders) pin.SetActive(true);
        colliders.Clear();
    }
}
