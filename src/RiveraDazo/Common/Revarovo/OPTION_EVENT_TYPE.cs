namespace Revarovo;

/// <summary>What a point is. (The names are fixed, misspelt ones too: scripts use them.)</summary>
public enum OPTION_EVENT_TYPE { NOMAL, BIRTHER_MY, BIRTHER_EMENY, BIRTHER_EVENT, BIRTHER_CITY_MY, BIRTHER_CITY_EMENY }
