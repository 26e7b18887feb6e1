/*
 * Names the kinds of advert; AndroidSDK sends these names as text and SDKControl.HideAd casts
 * numbers to them, so both spelling and order matter.
 */
namespace RunAndShootEnter;

public enum AdType { BANNER, VIDEO, SPLASH, INTERSTITIAL }
