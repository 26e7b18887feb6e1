/// <summary>Fills a tank with fish that swim ahead and turn back when they leave it.</summary>
public class globalFlock : Component
{
    public GameObject fishPrefab_GPUAnim, fishPrefab_Anim;

    /// <summary>From the tank's middle to its edge.</summary>
    public int tankSize = 10;
    public int numFish = 80;
    [NotStored] public GameObject[] allFish;

    /// <summary>Kept; the fish do not look for it.</summary>
    public Vector3 goalPos;
    public bool isGPUAnim;

    public override void Start()
    {
        allFish = new GameObject[numFish];
        int Place() => Chance.Range(-tankSize, tankSize);
        for (int i = 0; i < numFish; i++)
        {
            GameObject fish = allFish[i] = Copy(isGPUAnim ? fishPrefab_GPUAnim : fishPrefab_Anim, new Vector3(Place(), Place(), Place()), Rotation.identity);
            var swims = fish.GetComponent<flock>();
            if (swims == null) swims = fish.AddComponent<flock>();
            swims.globalObj = this;
            fish.name = "flock_name_" + i;
            if (isGPUAnim)
            {
                var renderer = fish.GetComponentInChildren<Renderer>(true);
                var values = new MaterialBlock();
                renderer.GetBlock(values);
                values.SetInt("_AnimTimeIndex", Chance.Range(1, 3));
                renderer.SetBlock(values);
            }
            fish.SetActive(true);
        }
    }
}
