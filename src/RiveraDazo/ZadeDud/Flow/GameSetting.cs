namespace RiveraDazo.ZadeDud;

/// <summary>Kept for the tools: no game reads these.</summary>
public class GameSetting : DataAsset
{
    public float UnitRotateSpeed, EnemySpeed, CoinRotateSpeed, CamGameStateZoom, CamCellStateZoom, CamYAngleInCellZoom, CamYAngleInBattleZoom;
    public List<Vector3> GenPositionFirst = new(), GenPositionSencond = new(), GenPositionThird = new(), GenPositionFour = new(), GenPositionFive = new();
}
