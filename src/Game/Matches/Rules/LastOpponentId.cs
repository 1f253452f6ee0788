namespace Torvane;

/// <summary>Whom the player met last, oldest first.</summary>
public class LastOpponentId
{
    public List<string> opponents = [];
}
