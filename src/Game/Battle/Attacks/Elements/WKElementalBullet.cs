namespace Torvane;

/// <summary>The effect of an element that follows a bullet until that is gone.</summary>
public class WKElementalBullet : WKEffectAttacher;
