/*
 * Runs the rival's throws as a loop: Update counts the cooldown down through ShootCD, which starts
 * the task AIThrowDice once the time is up; the task aims, waits and throws, and the throw starts
 * the next cooldown. From the end of a countdown to the throw isCDing is false, so Update starts
 * no second task meanwhile. Start has to come first, because it fetches the body and the sprites
 * and records the resting angles. The line and the landing mark are worked out again in each frame
 * of play from force and the direction of shootPosTrans.
 */
using System.Collections;

namespace DiceMan;

/// <summary>The rival's station: it aims anywhere, lets the player see where, and throws.</summary>
public class EnemyDiceShoot : Component
{
    const int PointCount = 80, ThrowSound = 0;
    const float GroundHeight = 4;

    /// <summary>Pulls the flying die down besides gravity.</summary>
    public float downForce = 15;

    /// <summary>Where a throw begins, the die, the mark of two rings, and the launcher that turns.</summary>
    public Transform shootPosTrans, dice, spriteCircleTrans, shootMechine;
    public LineRenderer lineRenderer;
    public Image cdImage;
    public Material AINormalLineMaterial, CDLineMaterial;

    /// <summary>Seconds between two points of the line.</summary>
    public float lineCellLenth = 0.03f;

    readonly Vector3[] path = new Vector3[PointCount];
    float CDTime, force;
    bool isCDing, isFirst;
    Color CDNormalColor;
    Body rb;
    Vector3 shootMechineStartRotate, shootPosStartRotate;
    SpriteRenderer spriteCircle, spriteCircleChild;

    static DiceManManager manager => DiceManManager.Instance;

    public override void Start()
    {
        rb = dice.GetComponent<Body>();
        spriteCircle = spriteCircleTrans.GetComponent<SpriteRenderer>();
        spriteCircleChild = spriteCircleTrans.GetChild(0).GetComponent<SpriteRenderer>();
        CDNormalColor = cdImage.color;
        ShowReady(true);
        ShowAim(false);
        (isCDing, isFirst, CDTime) = (true, true, manager.enemyShootDiceCD);
        (shootMechineStartRotate, shootPosStartRotate) = (shootMechine.eulerAngles, shootPosTrans.localEulerAngles);
    }

    /// <summary>
    /// The two rings take turns: the parent's sprite shows when ready, the child's during the
    /// cooldown. Whether line and rings are seen at all is up to ShowAim.
    /// </summary>
    void ShowReady(bool isReady)
    {
        cdImage.color = isReady ? CDNormalColor : new Color(0.5f, 0.5f, 0.5f, 1);
        lineRenderer.sharedMaterial = isReady ? AINormalLineMaterial : CDLineMaterial;
        spriteCircle.enabled = isReady;
        spriteCircleChild.enabled = !isReady;
    }

    void ShowAim(bool isShown)
    {
        lineRenderer.enabled = isShown;
        spriteCircleTrans.gameObject.SetActive(isShown);
    }

    public override void Update()
    {
        if (!manager.playerIsStart || manager.diceManGameState != DiceManGameState.Playing) return;
        if (isCDing) ShootCD();
        CalculateLineRenderPoint();
        // A kinematic body takes no forces, so the extra pull acts only while physics moves the
        // die. CalculateLineRenderPoint reckons with the same pull.
        if (!rb.isKinematic) rb.AddForce(Vector3.down * downForce);
    }

    public void ShootCD()
    {
        // The first throw follows the player's at once.
        if (isFirst) CDTime = 0;
        isFirst = false;
        ShowReady(false);
        CDTime -= Clock.deltaTime;
        // With a cooldown of 4 and 1 second left the image stands at 1 - 1/4 = 0.75. The last step
        // takes CDTime below 0 and the share above 1, so it is set to 1 afterwards.
        cdImage.fillAmount = 1 - CDTime / manager.enemyShootDiceCD;
        if (CDTime >= 0) return;
        cdImage.fillAmount = 1;
        isCDing = false;
        CDTime = 0;
        ShowReady(true);
        StartTask(AIThrowDice());
    }

    public IEnumerator AIThrowDice()
    {
        yield return M_Kit.Frames(0.5f);
        // Leaving here keeps isCDing false, so Update starts no further throw.
        if (manager.diceManGameState != DiceManGameState.Playing) yield break;
        AIReadeThrowDice();
        yield return Wait.Seconds(Chance.Range(0.5f, 2f));
        // No die flies into the feast.
        if (manager.diceManGameState == DiceManGameState.Playing) AIThrowingDice();
        else ShowAim(false);
    }

    public void AIReadeThrowDice()
    {
        force = Chance.Range(20, 30);
        ShowAim(true);
        int aside = Chance.Range(-30, 30), up = Chance.Range(5, 45);
        // The length of this turn and the wait before the throw are drawn separately, so the die
        // can leave while the launcher is still turning.
        shootMechine.TweenRotation(new Vector3(-up, aside, 0), Chance.Range(0.5f, 2f)).OnEnd(() => this.NewDelay(1.8f, () => shootMechine.rotation = Rotation.identity));
        Vector3 now = shootMechine.localEulerAngles;
        shootMechine.localEulerAngles = new Vector3(Math.Clamp(now.x, -15, 30), Math.Clamp(now.y, -45, 45), shootMechineStartRotate.z);
    }

    public void AIThrowingDice()
    {
        ShowAim(false);
        dice.GetComponent<Dice>().StartCoroutine_CreateCharacter();
        // The direction is read before the angles are put back below; afterwards it would be that
        // of the resting pose.
        rb.velocity = shootPosTrans.forward * force;
        rb.AddTorque(Chance.onUnitSphere * force, ForceMode.Impulse);
        isCDing = true;
        CDTime = manager.enemyShootDiceCD;
        shootPosTrans.localEulerAngles = shootPosStartRotate;
        shootMechine.eulerAngles = shootMechineStartRotate;
        lineRenderer.points.Clear();
        manager.PlaySFX(ThrowSound);
    }

    public void CalculateLineRenderPoint()
    {
        Vector3 from = shootPosTrans.position, velocity = shootPosTrans.forward * force, fall = Physics.gravity + Vector3.down * downForce;
        for (int i = 0; i < PointCount; i++)
        {
            // With 80 points 0.03 seconds apart the line covers 79 * 0.03 = 2.37 seconds of
            // flight. If no point sinks below the mark in that time, the mark stays where it was.
            float t = lineCellLenth * i;
            path[i] = from + velocity * t + fall * (0.5f * t * t);
            if (i == 0 || path[i].y >= spriteCircleTrans.position.y) continue;
            Vector3 landing = (path[i - 1] + path[i]) / 2;
            spriteCircleTrans.position = new Vector3(landing.x, GroundHeight, landing.z);
            // The rest of the buffer repeats the first point below the mark, so the line ends
            // there and keeps no points of an earlier frame.
            Array.Fill(path, path[i], i, PointCount - i);
            break;
        }
        lineRenderer.points.Clear();
        lineRenderer.points.AddRange(path);
    }

    public override void OnDestroy()
    {
        Tweens.Stop(shootMechine);
        Tweens.Stop(shootPosTrans);
    }
}
