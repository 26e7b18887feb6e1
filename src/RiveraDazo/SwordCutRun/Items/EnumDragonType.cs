/*
 * Chooses the prefab in DragonParentCtrl.Start; 0 is no named kind.
 */
namespace SwordCutRun;

public enum EnumDragonType { kLongDragon = 1, kShortDragon = 2 }
