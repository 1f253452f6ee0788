namespace Torvane;

/// <summary>Whose log line it is.</summary>
public enum DevId { NONE, Velko, Quessa, Pavo, Sibrel, Torm, Marouk, Lestrel }
