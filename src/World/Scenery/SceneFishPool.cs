/// <summary>Fills its box with fish of random kinds, sizes and speeds.</summary>
public class SceneFishPool : Component
{
    public GameObject[] fishObj = [];
    public int fishCount;
    public Vector2 scaleRange = new(1, 2), speedRange = new(4, 10);

    public override void Start()
    {
        for (int i = 0; i < fishCount; i++)
        {
            // When fishCount is above 0, fishObj must hold at least one template.
            GameObject made = Copy(fishObj[Chance.Range(0, fishObj.Length)]);
            made.name = "fish_" + i;
            made.transform.SetParent(transform, true);
            made.transform.localScale = Vector3.one * Chance.Range(scaleRange.x, scaleRange.y);
            var fish = made.AddComponent<SceneFish>();
            fish.moveSpeed = Chance.Range(speedRange.x, speedRange.y);
            // The pool needs a BoxCollider; only its size is used, as the range around the pool's
            // own middle.
            fish.moveRange = GetComponent<BoxCollider>().size;
            // Without this, SceneFish.Update returns at once and a fish that rests never swims on.
            fish.isMove = true;
        }
    }
}
