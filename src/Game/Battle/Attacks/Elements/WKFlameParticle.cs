namespace Torvane;

/// <summary>Flames that heat the ship with each that reaches it.</summary>
public class WKFlameParticle : WKElementalParticle;
