namespace Torvane;

// What is played for.
public partial class PvPGameConfig
{
    public BetType betType;
    public int bet, maxPlayer;
}
