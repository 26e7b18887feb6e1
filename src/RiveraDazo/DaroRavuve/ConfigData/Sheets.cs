namespace ploskDaroRavuve.Scripts.ConfigData;

// The names are those of the files, in small letters.
public class Farm_AiSheet : Sheet<AiData>;
public class Farm_CropBarnSheet : Sheet<CropBarnData>;
public class Farm_EffOffUpgradeSheet : Sheet<EffOffUpgradeData>;
public class Farm_GlobalConfigSheet : Sheet<GlobalConfigData>;
public class Farm_LevelStepSheet : Sheet<LevelStepData>;

public class Farm_PlayerCarSheet : Sheet<PlayerCarData>
{
    /// <summary>A car whose condition is none of the known ones is never unlocked.</summary>
    public override void OnLoaded()
    {
        for (int i = 0; i < GetDataCount(); i++)
        {
            var car = (PlayerCarData)GetData(i);
            car.achievementType = Enum.TryParse(car.ConditionType, out AchievementType type) ? type : AchievementType.Default;
        }
    }
}
