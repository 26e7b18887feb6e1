/*
 * Tells two currencies apart; a value never set is Key, 0.
 */
namespace RunAndShootEnter;

public enum CurrencyType { Key, Gold }
