using System.Collections;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>One rope of the board: from its nut to a plug that sits in a place, with colour, lock and bomb.</summary>
public abstract class Rope : Component
{
    /// <summary>Of a plug, up or to its place.</summary>
    const float MoveTime = 0.25f;

    /// <summary>Of a plug behind its finger, in metres a second: a faster one would tear the other ropes along.</summary>
    const float DrawSpeed = 20;

    /// <summary>How long it is for the height between nut and plug.</summary>
    const float Tightness = 0.87f;

    /// <summary>A finger draws the plug no nearer to the height of the nuts, in metres: beyond them its rope would slip past the others' ends.</summary>
    const float LeastHeight = 0.8f;

    [Stored] RopeBody _ropeActor;
    [Stored] RopePlugger _ropePlugger;
    [Stored] RopeChecker _ropeChecker;
    PlugPlace _curPlugPlace;
    RopeState _curRodState;
    bool _isPluggerBusy, _isFree;
    RunningTask _ropePluggerCorou, _freeCorou;

    public RopeLengthController ropeLengthController;
    public ParticleSystem tangleParticleEffectKnut, tangleParticleEffectPlugger;

    /// <summary>The piece at the fixed end, around which the nut turns.</summary>
    public MeshRenderer knut;
    public NutController nut;
    public Material materialLocked;
    MeshRenderer knutMeshRenderer, nutMeshRenderer, pluggerRenderer0, pluggerRenderer1, ropeRenderer, boomerRenderer, keyRenderer;

    /// <summary>Shown on a rope that opens others.</summary>
    public GameObject Key;
    public Boomer boomer;

    [NotStored] public int colorID, ID;
    [NotStored] public RopeLock ropeLock;

    /// <summary>Moves of this rope until its bomb goes off; below 1 it has none.</summary>
    [NotStored] public int explosionCountdown = -1;
    [NotStored] public ActorState actorState;

    public event Action<int> OnChangeCurrentExplosionCountdown = delegate { };

    public RopeBody ropeActor => _ropeActor;
    public RopePlugger ropePlugger => _ropePlugger;
    public RopeChecker ropeChecker => _ropeChecker;
    public PlugPlace curPlugPlace { get => _curPlugPlace; set => _curPlugPlace = value; }
    public RopeState curRodState => _curRodState;
    public bool isPluggerBusy => _isPluggerBusy;
    public bool isFree => _isFree;
    public IReadOnlyList<Mesh> ParticleMeshes => _ropeChecker.ParticleMeshes;
    public MeshRenderer KeyRenderer { get => keyRenderer; set => keyRenderer = value; }

    /// <summary>What one sees of its plug.</summary>
    internal GameObject grip => pluggerRenderer0.gameObject;

    /// <summary>It is reeled in, or will be as soon as that is noticed.</summary>
    internal bool isLeaving => _freeCorou is { isDone: false } || (!_isFree && mayComeFree && _ropeChecker.isCheckFree && !_ropeChecker.IsCrossed());

    /// <summary>Whether anything but other ropes holds it back.</summary>
    internal bool mayComeFree => !_isPluggerBusy && !_isFree && _curRodState == RopeState.plugged && IsSameColor() && !IsLocking();

    public int ExplosionCountdownCurrent
    {
        get => explosionCountdown;
        set
        {
            explosionCountdown = value;
            OnChangeCurrentExplosionCountdown(value);
        }
    }

    public virtual void Init(int ID, ActorState actorState, int colorID, RopeLock ropeLock, int explosionCountdown, PlugPlace plugPlace, float x, float y, float z)
    {
        (this.ID, this.actorState, this.colorID, this.ropeLock, this.explosionCountdown) = (ID, actorState, colorID, ropeLock, explosionCountdown);
        HaveBoomer();
        transform.localPosition = new Vector3(x, y, z);
        _curPlugPlace = plugPlace;
        plugPlace.curRopePlugger = _ropePlugger;
        UpdateMaterialColor(colorID);
        if (IsLocking()) ShowLocked();
        _ropeActor.touches = true;
    }

    protected bool opensOthers => ropeLock?.indexs is { Count: > 0 };

    /// <returns>Whether it has a bomb.</returns>
    public bool HaveBoomer()
    {
        if (boomer == null) boomer = GetComponentInChildren<Boomer>(true);
        bool has = explosionCountdown >= 1;
        boomer.gameObject.SetActive(has);
        if (has) boomer.Init(explosionCountdown);
        return has;
    }

    public void UpdateMaterialColor(int colorID)
    {
        FindRenderers();
        var block = new MaterialBlock();
        block.SetColor("_Color", RopeManager.instance.materialRopeColors[colorID]);
        foreach (MeshRenderer part in new[] { ropeRenderer, boomerRenderer, knutMeshRenderer, nutMeshRenderer, pluggerRenderer0, pluggerRenderer1 })
            if (part != null) part.SetBlock(block);
        Wrap(nutMeshRenderer, new Vector2(2, 3), new Vector2(2, 2));
        Wrap(boomerRenderer, new Vector2(3, 4), Vector2.zero);
    }

    static void Wrap(MeshRenderer part, Vector2 scale, Vector2 offset)
    {
        if (part == null) return;
        part.material.SetTextureScale("_MainTex", scale);
        part.material.SetTextureOffset("_MainTex", offset);
    }

    void FindRenderers()
    {
        if (ropeRenderer != null) return;
        ropeRenderer = _ropeChecker.GetComponent<MeshRenderer>();
        knutMeshRenderer = knut;
        nutMeshRenderer = nut.GetComponent<MeshRenderer>();
        pluggerRenderer0 = Part(transform, "Plugger/Cylinder_0");
        pluggerRenderer1 = Part(transform, "Plugger/Cylinder_1");
        boomerRenderer = Part(boomer.transform, "fitilucu/fitilucu_0");
        keyRenderer = Part(transform, "anahtar/anahtar_0");
    }

    static MeshRenderer Part(Transform below, string path) => below.Find(path) is var found && found != null ? found.GetComponent<MeshRenderer>() : null;

    /// <summary>Lays it straight from its nut to its plug. Each later one lies on those before.</summary>
    internal void LayStraight(int below)
    {
        const float Slope = 0.08f;
        Vector3 nut = transform.position, plug = _ropePlugger.transform.position, up = Vector3.back * (below * _ropeActor.radius * 2.2f);
        var places = new Vector3[_ropeActor.particleCount];
        for (int i = 0; i < places.Length; i++)
        {
            float share = i / (places.Length - 1f);
            places[i] = _ropeActor.space.transform.InverseTransformPoint(Vector3.Lerp(nut, plug, share) + up * MathF.Min(1, MathF.Min(share, 1 - share) / Slope));
        }
        (_ropeActor.places, _ropeActor.velocities) = (places, new Vector3[places.Length]);
        Tighten();
    }

    /// <summary>So short that it lies straight wherever its plug is.</summary>
    protected virtual void Tighten() => _ropeActor.restLength = Tightness * MathF.Abs(transform.position.y - _ropePlugger.transform.position.y) / _ropeActor.stretching;

    public void SetPluggedAbs()
    {
        _ropePlugger.transform.position = _curPlugPlace.pluggedPlace.position;
        _curRodState = RopeState.plugged;
        _curPlugPlace.SetPlugged();
    }

    public void SetPlugged()
    {
        PlugPlace place = _curPlugPlace;
        MoveTo(place.pluggedPlace, () => _curRodState = RopeState.plugged, () =>
        {
            // A finger may have drawn it near to its nut.
            Tighten();
            place.SetPlugged();
        });
    }

    public void SetUnPlugged()
    {
        PlugPlace place = _curPlugPlace;
        MoveTo(place.unplugPlace, () =>
        {
            _curRodState = RopeState.unplugged;
            place.SetUnPlugged();
        }, Lifted);
    }

    /// <summary>The plug has come up.</summary>
    protected virtual void Lifted() { }

    /// <summary>The lifted plug goes where a finger draws it.</summary>
    internal void Follow(Vector3 finger)
    {
        if (_isPluggerBusy)
        {
            _ropePluggerCorou.Stop();
            _isPluggerBusy = false;
            Lifted();
        }
        Transform plug = _ropePlugger.transform;
        float nut = transform.position.y;
        finger.y = _curPlugPlace.transform.position.y < nut ? MathF.Min(finger.y, nut - LeastHeight) : MathF.Max(finger.y, nut + LeastHeight);
        plug.position = Vector3.MoveTowards(plug.position, finger, DrawSpeed * Clock.deltaTime);
        Tighten();
    }

    // The newest tap wins.
    void MoveTo(Transform anchor, Action onStart, Action onDone)
    {
        _ropePluggerCorou?.Stop();
        _ropePluggerCorou = StartTask(LerpTo(_ropePlugger.transform, anchor.position, MoveTime, () =>
        {
            _isPluggerBusy = true;
            onStart();
        }, () =>
        {
            _isPluggerBusy = false;
            onDone();
        }));
    }

    public static IEnumerator LerpTo(Transform target, Vector3 position, float time, Action onStart, Action onDone)
    {
        onStart();
        Vector3 start = target.position;
        for (float t = 0; t < 1; t += Clock.deltaTime / time)
        {
            target.position = Vector3.Lerp(start, position, t);
            yield return ZivaraRurizuMiniGame.GameManager.WaitForEndOfFrame;
        }
        target.position = position;
        onDone();
    }

    public void Reset()
    {
        _curPlugPlace = null;
        _isPluggerBusy = _isFree = false;
        _curRodState = RopeState.unplugged;
    }

    /// <summary>A rope whose colour some place has must be in such a place before it can come free.</summary>
    public bool IsSameColor() => !PlugPlacesManager.instance.IsHaveSameColor(colorID) || (_curPlugPlace != null && _curPlugPlace.colorID == colorID);

    public bool IsLocking() => ropeLock is { isLocking: true };

    /// <summary>With a list it becomes the key of those ropes, without one it is locked.</summary>
    public void SetLocked(List<int> keys = null)
    {
        ropeLock ??= new RopeLock(false, []);
        Key.SetActive(keys is not null);
        if (keys is not null)
        {
            ropeLock.indexs = keys;
            return;
        }
        ropeLock.isLocking = true;
        ShowLocked();
    }

    void ShowLocked() => nutMeshRenderer.sharedMaterial = materialLocked;

    public void SetUnLocked()
    {
        if (ropeLock is not null) (ropeLock.isLocking, ropeLock.indexs) = (false, null);
        nutMeshRenderer.sharedMaterial = knutMeshRenderer.sharedMaterial;
    }

    public void UnLock()
    {
        if (!Key.activeSelf) return;
        Key.SetActive(false);
        LockManager.instance.DestroyLockGameobject();
    }

    public void IsFree() => ZivaraRurizuGame.instance.IsFree(this);

    public void SetFree(Action onDone)
    {
        if (opensOthers)
            foreach (int index in ropeLock.indexs)
                // Kept: its nut goes on looking locked.
                if (RopeManager.instance.GetRope(index).Exists(out Rope other)) other.ropeLock.isLocking = false;
        _isFree = true;
        _ropeChecker.isCheckFree = false;
        _freeCorou?.Stop();
        _freeCorou = StartTask(SetFreeIE(onDone));
    }

    IEnumerator SetFreeIE(Action onDone)
    {
        while (_isPluggerBusy) yield return ZivaraRurizuMiniGame.GameManager.WaitForEndOfFrame;
        _ropePluggerCorou?.Stop();
        Log.Info("弹烟花!!!!!!!!!!!!!!!!!!!!!!!!!!!!!");
        Vector3 above = transform.position + new Vector3(0, 1.8f, 0);
        GameController.instance.AddConfetti(above.x, above.y, above.z);
        FreeEffect();
        while (_ropeActor.restLength > endLength) yield return null;
        Log.Info("@LOG SetFreeIE");
        ZivaraRurizuGame.instance.PlaySound(RopeSound.chainfinish2, stopPrevious: true);
        _curPlugPlace.curRopePlugger = null;
        onDone();
        Left();
    }

    /// <summary>The free effect ends when it is as short as this.</summary>
    protected virtual float endLength => 0.05f;

    /// <summary>The free effect is over, and its place is free.</summary>
    protected virtual void Left() => RopeManager.instance.RemoveRope(ID);

    public virtual void FreeEffect()
    {
        Unplug();
        Shorten();
        nut.TurnNut();
        _curPlugPlace.SetUnPlugged();
        tangleParticleEffectKnut.Play();
        tangleParticleEffectPlugger.Play();
        boomer.BoomerJump();
        UnLock();
        ShowEnds(false);
    }

    protected virtual void Shorten() => ropeLengthController.ShortenRope();

    /// <summary>Or the rope could not be reeled in.</summary>
    void Unplug()
    {
        foreach (RopeTie tie in _ropeActor.ties)
            if (tie.target == _ropePlugger.transform) tie.target = null;
    }

    public void OnNextLevel() => ShowEnds(true);

    void ShowEnds(bool shown)
    {
        foreach (MeshRenderer end in new[] { knutMeshRenderer, pluggerRenderer0, pluggerRenderer1 })
            if (end != null) end.enabled = shown;
    }
}
