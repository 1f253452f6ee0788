namespace Torvane;

/// <summary>The kinds of zarozed ships; the name is part of what is stored.</summary>
public enum TypeZarozedShip { GOLDEN, DRAGON, NEON }
