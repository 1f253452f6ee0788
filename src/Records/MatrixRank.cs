namespace Torvane;

/// <summary>The ranks of what the matrix board gives pieces of. The store counts them by these numbers.</summary>
public enum MatrixRank { RANK_S, RANK_A, RANK_B, RANK_C, EXPERT_ITEM }
