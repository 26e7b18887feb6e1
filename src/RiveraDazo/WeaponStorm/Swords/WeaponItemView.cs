/*
 * Runs one sword from the road into the ring and out again, as a state machine shared with
 * WeaponMgr. It rests in WaitPick until WeaponMgr sets Return, flies to the player, joins the ring
 * as FollowPlayer, and leaves it by a hit or by Blast; a dropped one passes through Fly back to
 * WaitPick. Only Return and FollowPlayer need m_Update, for tweens move it in Fly and Blast. Its
 * end is reported by message, and WeaponMgr then takes it off its lists and calls Clear.
 */
namespace WeaponStormEnter;

/// <summary>A sword. It sticks in the road, circles the player, hits once, or flies off with all others.</summary>
public class WeaponItemView
{
    const float BLAST_DIS = 40, BLAST_TIME = 4, RETURN_SPEED = 8;

    /// <summary>Seconds from the blast until the player can walk again.</summary>
    const float SkillTime = 0.4f;

    /// <summary>How far from a hunter his sword lands at most, along each axis, and how long it flies.</summary>
    const float Thrown = 3, FlyTime = 1;

    public GameObject ItemGO;
    public Transform Trans;
    public WeaponState State;

    /// <summary>"Sword", "Hammer" or "IronRuler": others wound nobody.</summary>
    public string weaponType;

    public Collider weaponCollider;
    public TriggerProxy triggerProxy;
    public Tween setPosTweener;

    /// <summary>Where it sticks. (The name is fixed.)</summary>
    public float Heigh = 0.2f;

    static WeaponMgr ring => WeaponMgr.Instance;

    public WeaponItemView(GameObject sword)
    {
        (ItemGO, Trans) = (sword, sword.transform);
        // The first child's name is the kind, and it also picks the hit effect: "Hammer" plays
        // FX_Hammer.
        weaponType = Trans.GetChild(0).name;
        weaponCollider = Util.GetChildControl<Collider>(sword, "sword-1");
        weaponCollider.isTrigger = true;
        weaponCollider.tag = "Weapon";
        weaponCollider.transform.localPosition = new Vector3(0, 0.4f, 0);
        triggerProxy = Util.AddMissingComponent<TriggerProxy>(weaponCollider);
        triggerProxy.triggerEnter += OnTouch;
        Trans.localRotation = Rotation.identity;
        Util.SetPosY(Trans, Heigh);
        State = WeaponState.WaitPick;
    }

    public void m_Update()
    {
        // The ring ends with the player.
        if (ItemGO == null) return;
        if (State == WeaponState.Return) Return();
        else if (State == WeaponState.FollowPlayer && ring.WeaponRoot != null)
        {
            Trans.LookAt(ring.WeaponRoot.transform.position);
            Trans.Rotate(-90, 180, 0);
        }
    }

    void Return()
    {
        if (PlayerMgr.Instance.ItemView is not { Trans: var player } || player == null) return;
        // At 8 metres a second against the player's 4.5, it catches up even when he walks away
        // from it.
        Trans.position = Vector3.MoveTowards(Trans.position, player.position, RETURN_SPEED * Clock.deltaTime);
        if (ring.WeaponRoot == null) return;
        Vector3 way = ring.WeaponRoot.transform.position - Trans.position;
        if (way != Vector3.zero) Trans.rotation = Rotation.Lerp(Trans.rotation, Rotation.LookRotation(way) * Rotation.Euler(-90, 0, 0), 0.2f);
        if (Vector3.Distance(Trans.position, player.position) >= 0.5f) return;
        State = WeaponState.FollowPlayer;
        // Parent and list come before ResetWeaponPos, which gives each listed sword a place in the
        // ring's local space.
        Trans.SetParent(ring.WeaponRoot.transform);
        ring.followPlayerItemList.Add(this);
        ring.ResetWeaponPos();
        Effects.Join(player.position, ring.followPlayerItemList.Count);
    }

    /// <summary>To its place in the ring.</summary>
    public void SetPos(Vector3 local)
    {
        if (ItemGO == null) return;
        ItemGO.SetActive(true);
        // Places change when swords join or leave; an unfinished move would pull against the new
        // one.
        setPosTweener?.Stop();
        setPosTweener = Trans.TweenLocalPosition(local, 0.05f);
    }

    void OnTouch(Collider other, Transform _)
    {
        if (State is not (WeaponState.FollowPlayer or WeaponState.Blast)) return;
        if (other.tag == "Enemy") Send.SendMsg(SendType.EnemyGetBeat, weaponType, other.gameObject);
        else if (other.tag == "Boss") Send.SendMsg(SendType.BossAttacked);
        else return;
        Transform effect = PlayFxProxy.Instance.PlayFx("FX_" + weaponType, Trans.position + Trans.up, 0.5f).transform;
        effect.up = Trans.up;
        effect.Rotate(0, 90, 0);
        // Comes last, since the removal destroys the sword. A blasted one is not used up and can
        // hit more on its way.
        if (State == WeaponState.FollowPlayer) Send.SendMsg(SendType.WeaponRemoveFromPlayer, ItemGO);
    }

    public void Blast()
    {
        setPosTweener?.Stop();
        Vector3 end = Trans.position - Trans.up * BLAST_DIS;
        // Taken out of the ring, or the ring's turning would bend its path.
        Trans.SetParent(LevelMgr.Instance.EnvTF);
        ring.followPlayerItemList.Remove(this);
        State = WeaponState.Blast;
        Trans.TweenPosition(end, BLAST_TIME).Ease(Ease.CubicOut).OnEnd(() => Send.SendMsg(SendType.WeaponRemoveFromPlayer, ItemGO));
        // Each sword of the blast sends this after the same 0.4 seconds; PlayerMgr ignores it once
        // he is dead or has won.
        DelayProxy.Later(SkillTime, () => Send.SendMsg(SendType.ChangePlayerState, PlayerState.Idle));
    }

    /// <summary>Thrown up, it comes down somewhere near; what falls beside the road is lost.</summary>
    public void SetFly()
    {
        // From x = 10 it comes down between 7 and 13, and likewise in z.
        Vector3 from = Trans.position, to = new(from.x + Chance.Range(-Thrown, Thrown), Heigh, from.z + Chance.Range(-Thrown, Thrown));
        Trans.TweenRotation(Vector3.zero, FlyTime);
        Trans.TweenPath([from, (from + to) / 2 + Vector3.up, to], FlyTime).OnEnd(() =>
        {
            // A sword can rest only on the layer that also counts as road for the player;
            // elsewhere it shrinks for a second and is then removed.
            if (Physics.Raycast(Trans.position, Vector3.down, 100, LayerMask.GetMask("Water")))
            {
                State = WeaponState.WaitPick;
                weaponCollider.enabled = true;
            }
            else Trans.TweenScale(0, 1).OnEnd(() => Send.SendMsg(SendType.ClearOneWeapon, ItemGO));
        });
    }

    public void Clear()
    {
        triggerProxy.triggerEnter -= OnTouch;
        if (ItemGO != null) Destroy(ItemGO);
    }
}
