namespace FallingUnblock;

public partial class BoosterController
{
    public enum BoosterType
    {
        NONE = 0,

        /// <summary>The hammer.</summary>
        ONE_BLOCK_DESTROY = 1,

        /// <summary>The sword.</summary>
        ONE_ROW_DESTROY = 2,

        /// <summary>A block may go to any free place.</summary>
        CUSTOM_MOVE_BLOCK = 3,
    }

    /// <summary>How many of one kind there are.</summary>
    [Serializable]
    public class HintInfor
    {
        public BoosterType boosterType;

        /// <summary>Before anything was kept.</summary>
        public int start = 1;
        public int current;

        /// <summary>How many more may be given in this game.</summary>
        public int adsCanGet;

        public void Save() => Preferences.SetInt(boosterType.ToString(), current);
    }

    [Serializable]
    public class BoosterInfor
    {
        public string nameBooster;
        public int numberBoosterStartGame = 1, numberTakeAds = 1;
    }
}
