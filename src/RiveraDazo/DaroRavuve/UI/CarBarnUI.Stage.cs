namespace vuskDaroRavuve.Scripts.UI;

public partial class CarBarnUI
{
    /// <summary>A swipe shorter than this, in stands, does not count.</summary>
    const float LeastSwipe = 0.1f;

    /// <summary>The stage far from the field, with a stand for each harvester below "positions".</summary>
    public GameObject selectCar3dPart;

    /// <summary>The sun of the scene; found by its name where it is not set.</summary>
    public Light directionalLight;

    /// <summary>Of the sun: outside, as it was, and inside.</summary>
    public float lightMainIntensity = 1.5f, lightThisIntensity = 0.8f;

    /// <summary>Stands for each pixel of a swipe.</summary>
    public float projectScale = -0.006f;
    public float springSpeed = 20;

    Transform positions;
    Camera carema3d;
    Light light3d;
    readonly List<Transform> cameraPosList = new(), spotLightPosList = new(), skinParentList = new();
    readonly List<Animator> skinAnimList = new();

    /// <summary>The cutter on each stand.</summary>
    readonly List<Scissor> scissorList = new();
    Path cameraPath, lightPath;
    ScrollOne scroll;

    /// <summary>Where the camera is, in stands.</summary>
    float currentScaleValue;

    /// <summary>Stands: the one last shown, and the one to go to.</summary>
    int lastTransStartIndex = -1, transStartIndex;

    public void InitGo()
    {
        selectedText.SetActive(false);
        positions = selectCar3dPart.transform.Find("positions");
        carema3d = selectCar3dPart.GetComponentInChildren<Camera>(true);
        light3d = selectCar3dPart.GetComponentInChildren<Light>(true);
        scroll = gameObject.AddComponent<ScrollOne>();
        (scroll.onDrag, scroll.onSpring) = (OnDragOne, OnSpringOne);
        foreach (Transform stand in positions)
        {
            Transform skin = stand.Find("skin");
            cameraPosList.Add(stand.Find("cameraPos"));
            spotLightPosList.Add(stand.Find("spotLightPos"));
            skinParentList.Add(skin);
            skinAnimList.Add(skin.GetComponent<Animator>());
            skinAnimList[^1].enabled = false;
            SceneUtil.DestroyAllChildren(skin);
        }
        (cameraPath, lightPath) = (new Path(cameraPosList), new Path(spotLightPosList));
    }

    void PlaceModels()
    {
        for (int i = 0; i < playerCarDatas.Count; i++)
        {
            Transform skin = skinParentList[i];
            ResMgr.Instance.LoadAsync<GameObject>(SheetSettings.Folder + "prefabs/harvesterskins/harvester" + playerCarDatas[i].Skin + ".prefab", template =>
            {
                // The stage is still off, and its cutters with it.
                Scissor scissor = SceneUtil.SafeGetComponent<Scissor>(Copy(template, skin).transform.Find("Rod/ScissorShelf/Scissor"));
                (scissor.isRealTime, scissor.enabled) = (true, false);
                scissorList.Add(scissor);
            });
        }
    }

    void Dim()
    {
        if (directionalLight == null) directionalLight = GameObject.Find("Sun").GetComponent<Light>();
        lightMainIntensity = directionalLight.intensity;
        directionalLight.intensity = lightThisIntensity;
    }

    public void ToCarTarget(int index)
    {
        index = Math.Clamp(index, 0, playerCarDatas.Count - 1);
        light3d.gameObject.SetActive(true);
        light3d.transform.position = lightPath.GetPos2(index);
        currentCarData = playerCarDatas[index];
        ShowCarAttr(currentCarData);
        pageIndexShow.Refresh(index);
        Move(index, true);
        if (lastTransStartIndex >= 0 && lastTransStartIndex != index)
        {
            Move(lastTransStartIndex, false);
            NewCarShowed(currentCarData);
        }
        lastTransStartIndex = index;
    }

    void Move(int index, bool isMoving) => skinAnimList[index].enabled = scissorList[index].enabled = isMoving;

    /// <summary>From right to left comes the next one.</summary>
    public void OnDragOne(Vector2 dragOff, Vector2 deltaDragOff)
    {
        float swipe = dragOff.x * projectScale;
        if (MathF.Abs(swipe) <= LeastSwipe) return;
        transStartIndex = Math.Clamp(transStartIndex + MathF.Sign(swipe), 0, playerCarDatas.Count - 1);
        if (transStartIndex == lastTransStartIndex) return;
        ToCarTarget(transStartIndex);
        scroll.StartSpring();
    }

    public void OnSpringOne()
    {
        if (GoTowards(transStartIndex)) Log.Info(FormattableString.Invariant($"  ToCarTarget -> currentScaleValue  {currentScaleValue} "));
    }

    // Kept: another way to browse, on which the camera follows the finger. Nothing uses it.
    public void OnDrag(Vector2 dragOff, Vector2 deltaDragOff)
    {
        int before = (int)MathF.Round(currentScaleValue);
        currentScaleValue += deltaDragOff.x * projectScale;
        carema3d.transform.position = cameraPath.GetPos2(currentScaleValue);
        if ((int)MathF.Round(currentScaleValue) is var now && now != before) ToCarTarget(now);
    }

    public void OnSpring()
    {
        int nearest = Math.Clamp((int)MathF.Round(currentScaleValue), 0, playerCarDatas.Count - 1);
        if (GoTowards(nearest)) ToCarTarget(nearest);
    }

    /// <summary>A share of the way in each frame, also while the game stands still; true at the end.</summary>
    bool GoTowards(int stand)
    {
        currentScaleValue = Maths.Lerp(currentScaleValue, stand, Math.Min(1, Clock.unscaledDeltaTime * springSpeed));
        bool isThere = MathF.Abs(currentScaleValue - stand) < 0.001f;
        if (isThere)
        {
            currentScaleValue = stand;
            scroll.isSpringed = true;
        }
        carema3d.transform.position = cameraPath.GetPos2(currentScaleValue);
        return isThere;
    }
}
