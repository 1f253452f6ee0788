namespace Torvane;

/// <summary>What a daily challenge gives.</summary>
public enum TypeChallenge
{
    Gold, Crystal, Ticket, Stone, Piece,
}
