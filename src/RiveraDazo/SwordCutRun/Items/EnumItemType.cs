/*
 * Tells two kinds of item apart; 0 is neither.
 */
namespace SwordCutRun;

public enum EnumItemType { kItem1 = 1, kItem2 = 2 }
