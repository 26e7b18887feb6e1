using System.Collections;
using RiveraDazo.Kits.Vorrik.MonoFunc;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>An enemy that sees a smaller player warns him, and dashes at him.</summary>
// After the fish, which sets the course that is kept here.
[ClassOrder(10)]
public class CEatFishAI : VorqMono
{
    const float ColdTime = 10, Dash = 6, Turning = 0.7f;

    public CEatFishFish fish;

    /// <summary>Of the straight course on which the fish begins.</summary>
    public float distance = 120;

    /// <summary>What it sees. Fish that never hunt have none.</summary>
    public VorqFunc_OnTriggerEnter2D serachTriggerEnter2D;
    public VorqFunc_OnTriggerExit2D serachTriggerExit2D;

    /// <summary>It has dashed a short while ago.</summary>
    [NotStored] public bool isColdTime;

    /// <summary>The course on which it began.</summary>
    Vector3 temp;
    float tempRotateZ;

    /// <summary>The "!" over it.</summary>
    public SpriteRenderer gantanhao;
    [NotStored] public bool isSprintOver;

    public override void Start()
    {
        if (fish.FishType != EFishType.NormalEnemy) return;
        (temp, tempRotateZ) = (fish.destination, fish.transform.eulerAngles.z);
        if (gantanhao != null) gantanhao.gameObject.SetActive(false);
        if (serachTriggerEnter2D != null) serachTriggerEnter2D.onTriggerEnter += OnSearchTriggerEnter;
        if (serachTriggerExit2D != null) serachTriggerExit2D.onTriggerExit += OnSearchTriggerExit;
    }

    public void OnSearchTriggerEnter(Collider2D collider)
    {
        CEatFishFish seen = collider.GetComponentInParent<CEatFishFish>();
        if (seen != null && seen.FishType == EFishType.Player && !isColdTime && seen.fishValue < fish.fishValue) Sprint(seen);
        // Kept: whoever comes near starts a timer, and the first one to run out ends the pause.
        Tweens.Later(ColdTime, () => isColdTime = false).TiedTo(gameObject);
    }

    void Sprint(CEatFishFish prey)
    {
        isSprintOver = false;
        Vector3 place = transform.position, way = (prey.transform.position - place).normalized, right = transform.right, turned = transform.eulerAngles;
        float angle = Vector3.Angle(way, right);
        if (right.x > 0 == Vector3.Cross(way, right).z > 0) angle = -angle;
        Sequence dash = Tweens.Sequence();
        if (gantanhao != null)
        {
            gantanhao.color.a = 0;
            dash.CallAt(0, () => gantanhao.gameObject.SetActive(true)).Insert(0, gantanhao.TweenAlpha(1, 0.5f)).Insert(0, gantanhao.transform.ShakeScale(Vector3.one, 1));
        }
        dash.Insert(0.5f, transform.TweenRotation(new Vector3(turned.x, turned.y, angle), Turning))
            .Insert(1.2f, transform.ShakePosition(Vector3.one * 0.3f, 0.3f, 15))
            .Insert(1.5f, transform.TweenPosition(place + way * Dash, 1.5f))
            .OnEnd(() => isSprintOver = true).TiedTo(this);
        fish.destination = prey.transform.position;
        isColdTime = true;
    }

    /// <summary>It eats, or is eaten: that moves it now.</summary>
    public void StopSprint()
    {
        if (!Tweens.IsPlaying(this)) return;
        Tweens.Stop(this);
        isSprintOver = true;
    }

    public void OnSearchTriggerExit(Collider2D collider)
    {
        CEatFishFish seen = collider.GetComponentInParent<CEatFishFish>();
        if (seen != null && seen.FishType == EFishType.Player) StartTask(Return());
    }

    IEnumerator Return()
    {
        while (!isSprintOver) yield return null;
        fish.destination = temp;
        Vector3 turned = transform.eulerAngles;
        transform.TweenRotation(new Vector3(turned.x, turned.y, tempRotateZ), Turning);
        if (gantanhao != null) gantanhao.TweenAlpha(0, 0.5f);
    }

    /// <summary>It hunts no more.</summary>
    public void StopSearch() { if (serachTriggerEnter2D != null) (serachTriggerEnter2D.onTriggerEnter, serachTriggerEnter2D.onTriggerEnter2) = (null, null); }
}
