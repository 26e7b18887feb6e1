using Ostrel.Battle;

/// <summary>For trying out stages: stands in a scene with one of them.</summary>
public class BattleLayoutPreview : Component
{
    public BattleComponentHub hub;
    public Material tempMat;

    /// <summary>The stage gets this very list, so changes here reach it.</summary>
    public float[] layerScale = [1, 1, 1.3f, 1.3f];

    /// <summary>The background faces the camera.</summary>
    public void SetCameraTrans() => hub.BackGroundRoot.localRotation = hub.battleCamera.transform.localRotation;

    public void UpdateScale() => hub.layerScale = layerScale;

    /// <summary>Shows a card frozen in <see cref="tempMat"/>, or as it is.</summary>
    public void ChangeMaterial(Card _card, bool useTemp)
    {
        _card.Initialize();
        if (useTemp) _card.SetupTempMaterial(tempMat);
        else _card.RestoreOriginMaterial();
        if (_card.animator != null) _card.animator.speed = useTemp ? 0 : 1;
    }
}
