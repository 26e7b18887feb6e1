/*
 * Numbers four systems from 1, so the default value 0 names none.
 */
namespace GoodMiner;

public enum OperatingSystemType { Windows = 1, MAC = 2, iOS = 3, Android = 4 }
