namespace Torvane;

/// <summary>What a player signs in with.</summary>
public enum AccountType { None, SocialNetwork, Google, GameCenter, Apple, Email }
