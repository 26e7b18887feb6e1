namespace KnifeKing;

/// <summary>Stands for a model that levels share, and brings it by its name.</summary>
public class ModelPut : Component
{
    public string modelName;

    public override void Start() => KnifeKingLevelEnter.Ins.LoadAB(modelName, model =>
    {
        if (model != null) Copy(model, transform).transform.localPosition = Vector3.zero;
    });
}
