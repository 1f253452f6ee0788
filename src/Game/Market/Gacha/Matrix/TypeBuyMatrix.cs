namespace Torvane;

/// <summary>The packs of the matrix offer. The first four hold something fixed.</summary>
public enum TypeBuyMatrix { FIX_EXPERT, FIX_ITEM_S, FIX_ITEM_A, FIX_ITEM_B, RANDOM_EXPERT, RANDOM_ITEM_S, RANDOM_ITEM_A, RANDOM_ITEM_B }
