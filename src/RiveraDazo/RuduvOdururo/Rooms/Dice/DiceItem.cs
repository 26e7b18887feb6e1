/*
 * Moves and shows the things on the dice board, with type choosing what differs. The piece hops
 * with DiceItemJump; Land then looks for the square below with a ray, and that square's
 * DiceItemDown sinks it and greys it or counts a lap. At the last hop it also pays the reward, and
 * the end of the sinking calls SetPlayBool, which allows the next throw.
 */
namespace RuduvOdururoEnter;

/// <summary>A thing on the dice board. Squares sink below whoever steps on them, and are grey until the next lap.</summary>
public class DiceItem : Component
{
    /// <summary>Seconds: of a hop, and until it touches the square, which gives way.</summary>
    const float Hop = 0.25f, Touch = 0.2f;

    public DiceItemType type = DiceItemType.Cube;

    /// <summary>How far a square sinks.</summary>
    public float downLength = 0.3f;

    /// <summary>Where the piece looks from here.</summary>
    public Vector3 ItemDirection;
    public float tempDownPos_Y;
    public Material mat_Self;
    public RayHit hitInfo;
    public Vector3 tempEndPos, oriPos, oriScale;
    public DiceReward diceReward;
    Color color;

    static DiceDlg diceDlg => UIManager.Instance.GetDlg<DiceDlg>((int)DlgId.DiceDlg, false);

    /// <summary>
    /// The scale has to be read before OnEnable sets it to zero, as DiceItemDis grows back to
    /// oriScale.
    /// </summary>
    public override void Awake()
    {
        (oriPos, oriScale, diceReward) = (transform.position, transform.localScale, GetComponent<DiceReward>());
        tempDownPos_Y = oriPos.y - downLength;
        if (type is not (DiceItemType.Cube or DiceItemType.OriPoint)) return;
        mat_Self = GetComponent<MeshRenderer>().material;
        color = mat_Self.color;
        mat_Self.SetFloat("_Saturation", 1);
    }

    /// <summary>It grows when the board is built.</summary>
    public override void OnEnable() => transform.localScale = Vector3.zero;

    public override void Update()
    {
        if (mat_Self == null) return;
        // The weights add up to 1, so (1, 0.5, 0) becomes 0.3 + 0.295 = 0.595; saturation 0 shows
        // that grey and 1 the full colour.
        float grey = color.r * 0.3f + color.g * 0.59f + color.b * 0.11f;
        mat_Self.color = Color.Lerp(new Color(grey, grey, grey), color, mat_Self.GetFloat("_Saturation"));
    }

    public void DiceItemDis() => transform.TweenScale(oriScale, 0.1f);
    public void DiceItemHide() => transform.TweenScale(Vector3.zero, 0.1f);
    public void DiceItemUp() => transform.TweenPositionAxis(1, oriPos.y, 0.1f).OnEnd(() => transform.position = oriPos);

    /// <param name="isEnd">The last hop of a throw.</param>
    public void DiceItemJump(Vector3 endPos, bool isEnd)
    {
        Vector3 from = transform.localPosition;
        tempEndPos = new Vector3(endPos.x, isEnd ? oriPos.y : tempDownPos_Y, endPos.z);
        float height = isEnd ? 1 : 0.7f;
        // 4 * way * (1 - way) is 0 at both ends and 1 halfway, so the hop rises by height, 1 or
        // 0.7, above the straight line.
        Tween hop = Tweens.To(() => 0f, way => transform.localPosition = Vector3.LerpUnclamped(from, tempEndPos, way) + new Vector3(0, height * 4 * way * (1 - way), 0), 1, Hop).TiedTo(transform);
        if (isEnd) hop.Ease(diceDlg.cure_EndJump).OnEnd(() => Land(true));
        else Tweens.Later(Touch, () => Land(false)).TiedTo(transform);
    }

    void Land(bool isEnd)
    {
        DiceItem square = DrawRayDown(isEnd);
        if (square != null) transform.eulerAngles = square.ItemDirection;
    }

    /// <returns>What it stands on.</returns>
    public DiceItem DrawRayDown(bool isEnd)
    {
        // The ray starts one unit above the piece. The last landing frees the dialog through the
        // square found here, so squares need a collider beside their DiceItem.
        if (!Physics.Raycast(transform.position + Vector3.up, Vector3.down, out hitInfo, 5)) return null;
        var square = hitInfo.collider.GetComponent<DiceItem>();
        if (square == null) return null;
        if (isEnd && type == DiceItemType.People) transform.SetParent(square.transform);
        square.DiceItemDown(isEnd);
        return square;
    }

    public void DiceItemDown(bool isEnd)
    {
        // Passing the start counts as much as stopping there. This runs before the payment, so a
        // last hop that ends the round already pays at the raised rate.
        if (type == DiceItemType.OriPoint) diceDlg.RefreshProgress(1);
        else UIManager.Instance.TweenOriToGray(mat_Self, 0.6f, 0);
        if (!isEnd)
        {
            transform.TweenPositionAxis(1, tempDownPos_Y, 0.1f);
            SoundManager.Instance.Play(SoundId.DiceJump);
            return;
        }
        SoundManager.Instance.Play(SoundId.DiceTread, _time: 0.03f);
        diceDlg.diceRewardTip.GetRewardTip((int)diceReward.type, diceReward.rewardNum);
        transform.TweenPositionAxis(1, tempDownPos_Y, 0.2f).Ease(diceDlg.cure_EndDown).OnEnd(diceDlg.SetPlayBool);
    }
}
