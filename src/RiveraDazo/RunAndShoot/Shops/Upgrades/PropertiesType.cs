/*
 * Chooses the upgrade in PropertiesItem, whose default branches serve CoinMultiplier.
 */
namespace RunAndShootEnter;

public enum PropertiesType { Damage, Hp, CoinMultiplier }
