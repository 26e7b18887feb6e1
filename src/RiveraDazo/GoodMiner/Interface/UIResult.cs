/*
 * Names the outcomes of a window; None is the default value.
 */
namespace GoodMiner;

public enum UIResult { None = 0, OK = 1, Cancel = 2, Yes = 3, No = 4 }
