namespace NumberDuelEnter;

/// <summary>A hand that swipes from the player to where something can be taken: in the first level until there was a swipe, and for whoever only touches or runs against an edge.</summary>
public class SwipeHint : Component
{
    public TweenPlayer hand;

    bool isWanted;

    public override void OnEnable()
    {
        isWanted = LevelMgr.Instance.Level == 1;
        hand.gameObject.SetActive(false);
    }

    public void Show() => isWanted = true;

    public override void Update()
    {
        PlayerMgr player = PlayerMgr.Instance;
        isWanted &= !player.IsMoving && !LevelInfo.Instance.IsClear;
        isWanted |= player.isRefused;
        bool isShown = isWanted && !player.isBusy && player.Player != null;
        if (hand.gameObject.activeSelf == isShown) return;
        if (isShown)
        {
            Transform way = player.point == null ? null : player.Advice();
            if (way == null)
            {
                isWanted = false;
                return;
            }
            Camera lens = CameraMgr.Instance.camera.GetComponent<Camera>();
            Vector3 start = lens.WorldToScreenPoint(player.point.transform.position), to = lens.WorldToScreenPoint(way.position);
            transform.position = start with { z = transform.position.z };
            hand.Stop();
            hand.transform.localPosition = Vector3.zero;
            hand.to = transform.InverseTransformVector((to - start) with { z = 0 });
        }
        hand.gameObject.SetActive(isShown);
        if (isShown) hand.Play();
    }
}
