namespace ZorarEve;

/// <summary>A team's base: a tank of its paint. One rival who floods it alone takes it, and the team is out.</summary>
public class TowerController : Component, ICanBeAttackedByColor
{
    public float totalNumber = 100;

    /// <summary>Gauge of the owner's paint, scaled in height.</summary>
    public Transform currentTeamColorModel;
    public float currentTeamColorNumber;

    /// <summary>Gauge of the attackers' paint.</summary>
    public Transform willChangeToTeamColorModel;
    public float willChangeToTeamColorNumber;

    /// <summary>Who floods it; 0 is nobody yet.</summary>
    public int willChangeToTeamTeamIndex;

    /// <summary>Hears the old owner and the new one.</summary>
    [NotStored] public Action<int, int> OnChangeTeam;

    /// <summary>Hears once who has lost it.</summary>
    [NotStored] public Action<int> OnBePreempted;

    /// <summary>Shows how it shatters.</summary>
    [NotStored] public MeshAnimator meshAnimator;
    public Transform glass;

    /// <summary>Nothing reads it.</summary>
    public bool playerHitAudioing;

    /// <summary>It shakes from a hit, and feels no other one.</summary>
    public bool tweening;
    public bool hadBeBePreempted;
    public Transform glassFragment;

    /// <summary>A rival's hit has taken some of its paint.</summary>
    [NotStored] public Action OnBeAttack;

    public Transform myTransform { get; set; }
    public int lookForPriority { get; set; }
    public int teamIndex { get; set; }

    public override void Awake()
    {
        (lookForPriority, myTransform) = (3, transform);
        meshAnimator = Copy(ZorarEveEnter.allPrefabs.GetPrefab("TowerExplode"), transform).GetComponent<MeshAnimator>();
        meshAnimator.gameObject.SetActive(false);
        glassFragment.gameObject.SetActive(false);
    }

    /// <summary>Its own team aims at it too, to fill it up.</summary>
    public bool IsCanLook(int WantToLookMeBelongTeam) => !hadBeBePreempted && (WantToLookMeBelongTeam != teamIndex || currentTeamColorNumber < totalNumber);

    public void BeAttack(int attackerTeamIndex, OneAttack oneAttack)
    {
        if (hadBeBePreempted) return;
        if (attackerTeamIndex == teamIndex)
        {
            if (currentTeamColorNumber < totalNumber && ScaleTween()) Add(oneAttack.ATK);
        }
        else if (willChangeToTeamTeamIndex == 0)
        {
            // Kept: the first hit only says who comes.
            ScaleTween();
            ChangeWillChangeToTeamColor(attackerTeamIndex);
            willChangeToTeamColorModel.localScale = new Vector3(1, 0, 1);
            currentTeamColorModel.localScale = Vector3.one;
        }
        else if (attackerTeamIndex != willChangeToTeamTeamIndex)
        {
            // Kept: whoever takes over begins with a full base.
            ScaleTween();
            ChangeWillChangeToTeamColor(attackerTeamIndex);
            ChangeColorModel();
        }
        else if (ScaleTween())
        {
            OnBeAttack?.Invoke();
            Add(-oneAttack.ATK);
            if (currentTeamColorNumber <= 0) Fall();
        }
    }

    void Add(float paint)
    {
        currentTeamColorNumber = Math.Clamp(currentTeamColorNumber + paint, 0, totalNumber);
        willChangeToTeamColorNumber = totalNumber - currentTeamColorNumber;
        ChangeColorModel();
    }

    void Fall()
    {
        hadBeBePreempted = true;
        OnBePreempted?.Invoke(teamIndex);
        ChangeSelfTeam(willChangeToTeamTeamIndex);
        glass.gameObject.SetActive(false);
        // Only what is switched on is tinted.
        meshAnimator.gameObject.SetActive(true);
        meshAnimator.Init(teamIndex);
        meshAnimator.OnPlayComplete = () => meshAnimator.gameObject.SetActive(false);
        meshAnimator.Play();
        currentTeamColorModel.gameObject.SetActive(false);
        willChangeToTeamColorModel.gameObject.SetActive(false);
        AudioManager.Instance.PlayAudio(transform, AudioManager.Captured, 2);
        glassFragment.gameObject.SetActive(true);
        foreach (MeshRenderer shard in glassFragment.GetComponentsInChildren<MeshRenderer>())
            shard.gameObject.AddComponent<Body>().Explode(500, glassFragment.position, 100, 0, ForceMode.Force);
    }

    public void ChangeTeam(int team)
    {
        ChangeSelfTeam(team);
        ChangeColorModel();
    }

    public void ChangeSelfTeam(int team)
    {
        int old = teamIndex;
        teamIndex = team;
        (currentTeamColorNumber, willChangeToTeamColorNumber, willChangeToTeamTeamIndex) = (totalNumber, 0, 0);
        ChangeSelfTeamColor();
        OnChangeTeam?.Invoke(old, team);
    }

    public void ChangeSelfTeamColor()
    {
        if (!GameManager.Instance.BodyOf(teamIndex).Exists(out Material paint)) return;
        currentTeamColorModel.GetComponentInChildren<Renderer>(true).sharedMaterial = paint;
        meshAnimator.myMeshRenderer.sharedMaterial = paint;
    }

    public void ChangeWillChangeToTeamColor(int team)
    {
        willChangeToTeamTeamIndex = team;
        if (GameManager.Instance.BodyOf(team).Exists(out Material paint)) willChangeToTeamColorModel.GetComponentInChildren<Renderer>(true).sharedMaterial = paint;
        (currentTeamColorNumber, willChangeToTeamColorNumber) = (totalNumber, 0);
    }

    public void ChangeColorModel()
    {
        Show(currentTeamColorModel, currentTeamColorNumber);
        Show(willChangeToTeamColorModel, willChangeToTeamColorNumber);
    }

    void Show(Transform gauge, float number)
    {
        gauge.gameObject.SetActive(number > 0);
        gauge.localScale = new Vector3(1, number / totalNumber, 1);
    }

    /// <returns>False while it still shakes.</returns>
    public bool ScaleTween()
    {
        if (tweening) return false;
        tweening = true;
        transform.localScale = Vector3.one;
        AudioManager.Instance.PlayAudio(transform, AudioManager.BaseHit, 0.5f);
        transform.PunchScale(Vector3.one * 0.08f, 0.3f).OnEnd(() => tweening = false);
        return true;
    }
}
