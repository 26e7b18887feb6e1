/*
 * Keys by which UIWindowMount finds, shows and hides its screens.
 */
namespace RunAndShootEnter;

public enum UIWindowID { None, Main, Result, Playing }
