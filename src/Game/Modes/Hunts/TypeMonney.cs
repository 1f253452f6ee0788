namespace Torvane;

/// <summary>What a hunt is paid with.</summary>
public enum TypeMonney { Gold, Crystal }
