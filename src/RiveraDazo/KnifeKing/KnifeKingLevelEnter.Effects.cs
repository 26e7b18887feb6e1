using vusk.MiniGameBase;

namespace KnifeKing;

// Guide, points, and what a cut leaves.
public partial class KnifeKingLevelEnter
{
    /// <summary>Levels with a guide.</summary>
    const int Guided = 5;

    /// <summary>Has a child for each of the first levels, named by its number.</summary>
    public GameObject UIGuideTrans;

    /// <summary>The points of a cut, where it was made; and a light that flies to the bar.</summary>
    public GameObject addScorePrefab, lightPoint;
    public GameObject juiceEffectPrefab, stoneEffectPrefab;

    /// <summary>Of the faces that a cut opens, in turn. Kept: the last one is never used.</summary>
    public List<Material> faceMaterials = new();

    /// <summary>Of points that were multiplied.</summary>
    public Color multiColor = Color.red;

    /// <summary>Metres from a cut towards the camera.</summary>
    const float InFront = 6;

    /// <summary>Flies apart where the knife is lost, and the red edge that flashes then.</summary>
    public GameObject burst;
    public Animator hurt;

    /// <summary>Says that there are points enough, and what is left to do.</summary>
    public GameObject toCake;

    static readonly Color reached = new(0.2f, 0.72f, 0.25f);

    BoneFigure guide;
    string guideName;
    int currentColorIndex;

    /// <summary>Spin and push of the pieces of a cut.</summary>
    float _force = 0.7f, _force2 = 9;

    public void ShowGuide()
    {
        if (levelId > Guided) return;
        UIGuideTrans.SetActive(true);
        UIGuideTrans.transform.Find(levelId.ToString()).gameObject.SetActive(true);
        guide = UIGuideTrans.GetComponentInChildren<BoneFigure>();
        guideName = "dao_0" + levelId;
        if (levelId != 2)
        {
            guide.Play(guideName);
            return;
        }
        PlayGuideOnce();
        DelayFunction(2, OnGuideOver);
    }

    // The clip of this level does not repeat.
    void PlayGuideOnce() => guide.player.CrossFade(guideName, 0.05f);

    public void OnGuideOver()
    {
        if (!UIGuideTrans.activeSelf) return;
        var count = UIGuideTrans.transform.Find(levelId + "/scoreBg").GetComponentInChildren<TextChange>();
        count.Change(() =>
        {
            foreach (string name in (string[])["EF_caidai2", "EF_caidai2 (1)"])
            {
                var paper = UIGuideTrans.transform.Find(name).GetComponent<ParticleSystem>();
                paper.Clear();
                paper.Play();
            }
            DelayFunction(2.5f, () =>
            {
                count.Init();
                PlayGuideOnce();
                DelayFunction(1.5f, OnGuideOver);
            });
        });
    }

    public void CloseGuide() => UIGuideTrans.SetActive(false);

    public void InitScore(Vector3 position, int score, int multiplier)
    {
        if (score == 0) return;
        UpdateScore(score);
        DelayFunction(0.2f, () => ShowPoints(position, score, multiplier > 1));
    }

    void ShowPoints(Vector3 position, int score, bool isMultiplied)
    {
        GameObject popup = ObjectPool.Ins.GetObject(addScorePrefab, addScorePrefab.transform.parent);
        var text = popup.GetComponent<Label>();
        text.text = "+" + score;
        text.fontSize = (int)(score * 0.5f) + 20;
        text.color = isMultiplied ? multiColor : Color.white;
        popup.GetComponent<Outline>().enabled = isMultiplied;
        Transform place = popup.transform;
        place.localScale = addScorePrefab.transform.localScale;
        // In the picture it is there, and in front of tables and pieces.
        place.position = new Vector3(MathF.Abs(position.x) < 0.1f ? position.x : 0, position.y, position.z) - tempMainCamera.transform.forward * InFront;
        place.localRotation = tempMainCamera.transform.localRotation;
        place.TweenScale(0, 0.2f).Delay(0.5f).OnEnd(() => ObjectPool.Ins.PushObject(popup));
    }

    public void UpdateScore(int add)
    {
        tempEnter.reached = currentScore += add;
        if (currentScore >= targetScore && !toCake.activeSelf)
        {
            scoreText.color = reached;
            toCake.SetActive(true);
            toCake.transform.PunchScale(Vector3.one * 0.3f, 0.5f);
        }
        ShowScore();
    }

    void ShowScore() => scoreText.text = currentScore + "/" + targetScore;

    /// <summary>Something deadly has got the knife, or it has fallen.</summary>
    void ShowHurt()
    {
        hurt.Play("HittedEffect", 0, 0);
        Vector3 place = Knife.Ins.transform.position;
        if (place.y > minY) Destroy(Copy(burst, place - tempMainCamera.transform.forward * InFront, Rotation.identity, poolParent), 1);
    }

    /// <summary>At the end, for who came there with too few points.</summary>
    void ShakeScore()
    {
        scoreText.color = new Color(0.9f, 0.2f, 0.15f);
        scoreText.transform.PunchScale(Vector3.one * 0.5f, 0.5f);
    }

    /// <param name="start">Both places are the parent's own.</param>
    public void InitLightPoint(Vector3 start, Vector3 end, Transform parent)
    {
        GameObject light = ObjectPool.Ins.GetObject(lightPoint, parent);
        var image = light.GetComponent<Image>();
        image.enabled = true;
        light.transform.localPosition = start;
        light.transform.localScale = Vector3.one;
        light.transform.TweenLocalPosition(end, 0.2f).OnEnd(() =>
        {
            image.enabled = false;
            ObjectPool.Ins.PushObject(light);
        });
    }

    public void InitJuiceEffect(Vector3 position) => PlayEffect(juiceEffectPrefab, position);
    public void InitStoneEffect(Vector3 position) => PlayEffect(stoneEffectPrefab, position);

    void PlayEffect(GameObject template, Vector3 position)
    {
        GameObject effect = ObjectPool.Ins.GetObject(template, poolParent);
        effect.transform.position = position;
        var particles = effect.GetComponent<ParticleSystem>();
        particles.Clear();
        particles.Play();
        DelayFunction(1, () => ObjectPool.Ins.PushObject(effect));
    }

    public void CutSound() => MusicController.Instance.PlayFX("longCut");

    public Material RandomColor()
    {
        Material next = faceMaterials[currentColorIndex];
        if (++currentColorIndex >= faceMaterials.Count - 1) currentColorIndex = 0;
        return next;
    }

    /// <summary>Takes a piece of a cut and lets it fly aside.</summary>
    /// <param name="staticFlag">The left piece stays.</param>
    /// <param name="index">1 is the left piece, towards -x.</param>
    public void SetCutterParent(GameObject piece, bool staticFlag, int index, Transform targetParent, ThingType thingType)
    {
        piece.transform.SetParent(targetParent);
        bool isEnd = thingType == ThingType.End;
        _force2 = isEnd ? 13 : 10;
        if (targetParent.TryGetComponent(out Animator animator)) animator.enabled = false;
        bool isLeft = index == 1;
        if (isLeft && staticFlag) return;
        DelayFunction(isEnd ? 0.02f : 0.1f, () =>
        {
            // The level may have left the whole pile behind meanwhile.
            if (piece == null) return;
            if (!piece.TryGetComponent(out Body body)) body = piece.AddComponent<Body>();
            body.AddTorque((isLeft ? Vector3.forward : Vector3.back) * _force, ForceMode.Impulse);
            body.AddForce((isLeft ? Vector3.left : Vector3.right) * _force2, ForceMode.Impulse);
            piece.GetComponent<Collider>().isTrigger = false;
            Destroy(piece, 1);
        });
    }
}
