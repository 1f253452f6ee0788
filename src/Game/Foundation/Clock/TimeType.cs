namespace Torvane;

/// <summary>Where the trusted time comes from: the machine, the game service, or a public web server.</summary>
public enum TimeType { Local, Zel, Google, Unbiased }
